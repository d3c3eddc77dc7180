/*
 * Renders whole itineraries from sample trips and checks the texts and buttons that a traveller
 * gets; the table at the end calls layoverAfter directly. A flight is written as one line with its
 * number, airports and times, which sampleTrip turns into a trip. The expectations quote the
 * rendered wording, so a changed text or time format fails here too.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { FareClass } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import type { Trip } from '@/core/trip/Trip';
import { Itinerary } from './Itinerary';
import { layoverAfter } from './layoverAfter';

/**
 * Each time has its own UTC offset, so the clock readings alone mislead: 08:00-05:00 to
 * 10:00-07:00 is 13:00 to 17:00 UTC, the "4h00m" expected further down.
 */
const toDenver = 'AA100 JFK 2030-01-10T08:00:00-05:00 DEN 2030-01-10T10:00:00-07:00';
const toLosAngeles = 'AA200 DEN 2030-01-10T11:05:00-07:00 LAX 2030-01-10T12:30:00-08:00';
/**
 * Leaves LAX at 14:00, 90 minutes after `toLosAngeles` lands at 12:30, hence "1h30m Layover".
 */
const toLasVegas = 'AA300 LAX 2030-01-10T14:00:00-08:00 LAS 2030-01-10T15:00:00-08:00';
const toNewYork = 'BA400 LAX 2030-01-15T23:00:00-08:00 JFK 2030-01-16T07:00:00-05:00';

/**
 * `actions` is spread last, so a test can also replace the props set here.
 */
const show = (trip: Trip, actions = {}) =>
	render(
		<Itinerary
			fareClass={FareClass.ECONOMY}
			passengers={new Passengers(2)}
			trip={trip}
			{...actions}
		/>,
	);
/** What is struck through and left out by screen readers. */
const struck = () =>
	[...document.querySelectorAll<HTMLElement>('[dir]:is([aria-hidden=true], [aria-hidden=true] *)')]
		.filter((text) => getComputedStyle(text).textDecoration === 'line-through')
		.map((text) => text.textContent);

test('a hidden-city trip strikes through what the traveller skips, from the stop where they get off', () => {
	// The first two flights are in different groups, which alone would make a self-transfer. The
	// trip is a hidden-city one, though, so both flown flights are marked "BACKPACK ONLY" instead.
	show(sampleTrip({ segments: [toDenver, toLosAngeles, toLasVegas], count: 2, groups: [1, 2, 2] }));
	expect(screen.getByText('City of JFK - City of LAX')).toBeTruthy();
	expect(screen.getAllByText('BACKPACK ONLY')).toHaveLength(2);
	expect(screen.queryByText('Self-transfer')).toBeNull();
	// In the order of the page: the stop at LAX, then all of the third flight. The landing at LAX
	// and the stop at DEN aren't listed, because the traveller still gets that far.
	expect(struck()).toEqual([
		'1h30m Layover',
		'AA AIRLINES',
		'2:00p',
		'LAX',
		'3:00p',
		'LAS',
		'1h00m | AA 300',
	]);
});

test('only tickets that are booked one by one have their own buttons', () => {
	// Prices are in cents, and the buttons cut them off without rounding: 12,999 becomes $129, and
	// 9,950 becomes $99.
	const departTrip = sampleTrip({ segments: [toDenver, toLosAngeles], one_way_price: 12_999 });
	const trip = sampleTrip({ segments: [toNewYork], one_way_price: 9_950 }, departTrip);
	const [onBookDeparting, onBookReturning] = [jest.fn(), jest.fn()];
	const { rerender } = show(trip, { onBookDeparting, onBookReturning });
	fireEvent.click(screen.getByText('Book Departing for $129'));
	fireEvent.click(screen.getByText('Book Returning for $99'));
	// A button that called both handlers would give [2, 2].
	expect([onBookDeparting, onBookReturning].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

	// Without handlers there are no booking buttons, and `disableSectionToggle` takes away the
	// button that folds a route, so none may be left.
	rerender(
		<Itinerary
			disableSectionToggle
			fareClass={FareClass.ECONOMY}
			passengers={new Passengers()}
			trip={trip}
		/>,
	);
	expect(screen.queryAllByRole('button')).toEqual([]);
});

test('a self-transfer also says that the next flight leaves from another airport', () => {
	// Only the airport of departure changes, so the traveller lands at DEN and flies on from APA.
	// The two groups make it a self-transfer as well, and both notices must show.
	const fromCentennial = toLosAngeles.replace('DEN', 'APA');
	show(sampleTrip({ segments: [toDenver, fromCentennial], groups: [1, 2] }));
	// getByText throws if nothing matches, so these queries are checks in themselves.
	screen.getByText('Change airport to APA Airport (APA)');
	screen.getByText(/You must collect and recheck/);
});

test('a flight without a number is named by its airline', () => {
	show(sampleTrip({ segments: [toDenver.replace('AA100', 'AA')] }));
	expect(screen.getByText('4h00m | AA')).toBeTruthy();
});

test('a tap on the route folds its flights up', () => {
	show(sampleTrip({ segments: [toDenver] }));
	// The role query also asserts the state: it finds the button only while it reports itself as
	// expanded, and the next one only once it is collapsed.
	fireEvent.click(screen.getByRole('button', { expanded: true }));
	expect(screen.queryByText('AA AIRLINES')).toBeNull();
	fireEvent.click(screen.getByRole('button', { expanded: false }));
	expect(screen.getByText('AA AIRLINES')).toBeTruthy();
});

// `toDenver` lands at 10:00, so 10:45 is just within the limit of 45 minutes for a short layover
// and 10:46 is past it. 12:05 is 125 minutes later, "2h5m".
test.each([
	['10:45', 'DEN', [1, 1], { duration: '45m', isShort: true, isSelfTransfer: false }],
	['10:46', 'DEN', [1, 2], { duration: '46m', isShort: false, isSelfTransfer: true }],
	[
		'12:05',
		'APA',
		[1, 1],
		{ duration: '2h5m', nextAirport: { code: 'APA', city: 'City of APA', name: 'APA Airport' } },
	],
])('on from %s at %s', (time, airport, groups, expected) => {
	const next = `AA200 ${airport} 2030-01-10T${time}:00-07:00 LAX 2030-01-10T14:30:00-08:00`;
	const trip = sampleTrip({ segments: [toDenver, next], groups });
	// toMatchObject ignores fields that aren't listed, so each row names only what it is about.
	expect(layoverAfter(trip, 0)).toMatchObject({ isUnflown: false, ...expected });
	// The second flight is the last, so no stop follows it.
	expect(layoverAfter(trip, 1)).toBeUndefined();
});
