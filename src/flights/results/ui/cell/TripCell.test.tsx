/*
 * Renders single cells from sample trips and compares their whole text, so a change in wording,
 * order or price shows up as one string. The samples are built from segment strings and prices in
 * cents, and `cellOf` and `show` turn them into a rendered cell. Further tests check what screen
 * readers get, which taps open the trip, how wide the timeline's parts are and when a cell may
 * skip rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { type SampleFlight, sampleTrip } from '@/core/trip/sampleReply.fixture';
import { timeline } from '../../model/cell/timeline';
import type { TripCellProps } from './TripCell';
import { isSameCell, TripCell } from './TripCell';

/**
 * The offsets matter for durations: 8:00 at -05:00 to 10:00 at -07:00 is 4 hours, although the
 * clock moves by two.
 */
const TO_DENVER = 'AA1 JFK 2030-01-10T08:00:00-05:00 DEN 2030-01-10T10:00:00-07:00';
const TO_LOS_ANGELES = 'AA2 DEN 2030-01-10T11:00:00-07:00 LAX 2030-01-10T12:00:00-08:00';
/**
 * Leaves at the same time as the flight from DEN but from BDU, so a trip that joins it to
 * `TO_DENVER` changes airports.
 */
const FROM_BOULDER = 'UA2 BDU 2030-01-10T11:00:00-07:00 LAX 2030-01-10T12:00:00-08:00';

/**
 * Both prices lie above a half dollar, yet the cells are expected to show $200: cents are cut off,
 * not rounded.
 */
const nonstop: SampleFlight = { segments: [TO_DENVER], one_way_price: 20_099 };
const connection: SampleFlight = { segments: [TO_DENVER, TO_LOS_ANGELES], one_way_price: 20_050 };
/**
 * With a count of 1 the trip ends at DEN and the segment to LAX stays unflown. The saving is in
 * cents: 4550 gives "$45 off" and a struck price of $245, which is 200 + 45 after each has lost
 * its cents.
 */
const hiddenCity = (cents: number): SampleFlight => ({
	...connection,
	count: 1,
	data: `x|{"savings":[0,0,${cents}]}|y`,
});

/**
 * The details are spread last, so they can replace the trip too, as `back` does.
 */
const cellOf = (flight: SampleFlight, details: Partial<TripCellProps> = {}) => (
	<TripCell onPress={() => {}} trip={sampleTrip(flight)} {...details} />
);
const show = (flight: SampleFlight, details?: Partial<TripCellProps>) =>
	render(cellOf(flight, details)).container.textContent;

/**
 * Priced at 0, so the $200 expected for the return comes from the return alone.
 */
const departure = sampleTrip({ ...nonstop, one_way_price: 0 });
const back = { trip: sampleTrip(hiddenCity(4500), departure) };

test.each([
	['nonstop', nonstop, {}, '8:00aJFK10:00aDEN4h | nonstop | AA$200'],
	['with a stop', connection, {}, '8:00aJFKDEN12:00pLAX7h | 1 stop | AA$200'],
	[
		'with a hidden city',
		hiddenCity(4550),
		{},
		'tarvolining $45 off8:00aJFK10:00aDENLAX4h | nonstop | AA$245$200',
	],
	[
		'with a small saving',
		hiddenCity(499),
		{},
		'tarvolining8:00aJFK10:00aDENLAX4h | nonstop | AA$200',
	],
	[
		'as the chosen departure',
		hiddenCity(4550),
		{ isChosenDeparture: true },
		'tarvolining8:00aJFK10:00aDENLAX4h | nonstop | AA',
	],
	[
		'with two savings',
		nonstop,
		{ ...back, separateTicketsSavings: 9999 },
		'tarvolining $45 off8:00aJFK10:00aDENLAX4h | nonstop | AA$299$200',
	],
])('a trip %s', (_, flight, details, text) => {
	// `textContent` includes elements hidden from screen readers, so the struck price and the
	// unflown LAX are part of the expected text.
	expect(show(flight, details)).toBe(text);
});

test('screen readers leave out the places and prices that are struck through', () => {
	show(hiddenCity(4550));
	// Accessible names skip hidden elements: LAX doesn't follow DEN here, and $245 doesn't precede
	// $200.
	screen.getByRole('button', { name: /DEN 4h .* AA \$200$/ });
});

test('with logos, the airline’s name is left out', () => {
	const flight = { segments: [TO_DENVER, FROM_BOULDER], count: 1, one_way_price: 20_000 };
	const text = show(flight, { showsIcon: true });
	expect(text).toMatch(/nonstop\$200$/);
});

test('a tap on "Self-transfer" doesn’t open the trip', () => {
	const onPress = jest.fn();
	show({ ...connection, groups: [1, 2], vi: true }, { onPress });
	// The badge lies outside the cell's button, so its click can't bubble up to `onPress`.
	fireEvent.click(screen.getByText('Self-transfer'));
	expect(onPress).not.toHaveBeenCalled();
	fireEvent.click(screen.getByTestId('Flights.cell'));
	expect(onPress).toHaveBeenCalledTimes(1);
});

test('on wide screens the width of each part shows its duration', () => {
	// At 0.5 points per minute the 4 hours to DEN take 120 points and the 2 hours from BDU take
	// 60. The layover of one hour would take 30 but is expected to get 40. The unflown part starts
	// before the last landing, and its layover gets 40 as well.
	const trip = sampleTrip({ segments: [TO_DENVER, FROM_BOULDER, TO_LOS_ANGELES], count: 2 });
	expect(timeline(trip, 0.5)).toEqual([
		{ kind: 'stop', airport: 'JFK', time: '2030-01-10T08:00:00-05:00' },
		{ kind: 'flight', width: 120 },
		{
			kind: 'layover',
			airport: 'DEN',
			nextAirport: 'BDU',
			isSelfTransfer: false,
			isUnflown: false,
			width: 40,
		},
		{ kind: 'flight', width: 60 },
		{ kind: 'stop', airport: 'LAX', time: '2030-01-10T12:00:00-08:00' },
		{
			kind: 'layover',
			airport: 'LAX',
			nextAirport: 'DEN',
			isSelfTransfer: false,
			isUnflown: true,
			width: 40,
		},
		{ kind: 'unflown', airport: 'LAX', width: 60 },
	]);
});

test('a poll renders only cells with changes again', () => {
	const cell = (flight: SampleFlight, separateTicketsSavings?: number) => ({
		trip: sampleTrip(flight),
		// A new function and a new trip come with each call, so the first expectation holds only
		// if neither is compared by identity.
		onPress: () => {},
		separateTicketsSavings,
	});
	expect(isSameCell(cell(nonstop), cell(nonstop))).toBe(true);
	expect(isSameCell(cell(nonstop), cell({ ...nonstop, one_way_price: 1 }))).toBe(false);
	expect(isSameCell(cell(nonstop), cell(nonstop, 500))).toBe(false);
});
