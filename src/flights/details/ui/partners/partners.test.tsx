/*
 * Renders the partner pages and checks their texts and the order of their calls. An outbound trip
 * and a return trip built on it are shared by the tests. Checks on the whole text of a page cover
 * the order of steps and notes as well as their wording. For taps, the functions that open pages
 * are replaced by spies that write into one list together with the reports.
 */
import { fireEvent, render } from '@testing-library/react';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { Passengers } from '@/core/passengers/Passengers';
import { sampleTrips } from '@/core/trip/sampleReply.fixture';
import { links } from '@/platform/links/links';
import { PartnerLinksAlternative } from './PartnerLinksAlternative';
import { PartnerLinksHeader } from './PartnerLinksHeader';
import { PartnersLinkList } from './PartnersLinkList';

/**
 * The ticket goes on to SEA while the flight back starts in LAX, so the criteria test can tell the
 * end of the ticket from the stop before it.
 */
const [trip] = sampleTrips([
	{
		segments: [
			'AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00',
			'AA2 LAX 2030-01-10T13:00:00-08:00 SEA 2030-01-10T16:00:00-08:00',
		],
		count: 1,
	},
]);
/**
 * The outbound trip is passed along, so the result carries its flights too: the round-trip test
 * finds both AA 1 and AA 3.
 */
const [tripReturn] = sampleTrips(
	[{ segments: ['AA3 LAX 2030-01-17T08:00:00-08:00 JFK 2030-01-17T16:00:00-05:00'] }],
	trip,
);
// Narrows both constants to trips for the type checker, and fails at once if the fixture returns
// nothing.
if (!trip || !tripReturn) throw new Error('No sample trips');

/**
 * Returns the page's text for a one-way trip with default passengers. The extra props are spread
 * last, so they can replace a default such as onBookNow.
 */
const showSteps = (type: string, url: string[], more = {}) =>
	render(
		<PartnerLinksAlternative
			fareClass="economy"
			links={{ type, url }}
			onBookNow={() => {}}
			passengers={new Passengers()}
			trip={trip}
			{...more}
		/>,
	).container.textContent ?? '';

// The kind of link decides whether a search step appears, and the number of addresses whether step
// 1 has a button or links. Text content has no separators, so three links read 'abc' right before
// 'Step 2', and without an address step 1 ends at its colon.
test.each([
	['catch', ['a'], /button in order to book.*Step 2Search for.*Step 3Look for a matching/],
	['catch', ['a', 'b', 'c'], /one of the links below.*abcStep 2Search for/],
	['homepage', ['a'], /this link:Book NowStep 2Search for.*Step 3Look for a matching/],
	['checkout', ['a'], /this link:Book NowStep 2Verify your itinerary/],
	['checkout', [], /this link:Step 2/],
])('the steps of "%s" with %j', (type, url, texts) => {
	expect(showSteps(type, url)).toMatch(texts);
});

test('the search criteria contain the end of the ticket and both flights of a round trip', () => {
	expect(showSteps('catch', [])).toMatch(
		/From: JFK• To: SEA• Type: One-way• Date: Thursday, January 10• 1 Adult/,
	);
	const steps = showSteps('catch', [], { tripReturn, passengers: new Passengers(2) });
	expect(steps).toMatch(
		/Type: Round-trip• Depart date: Thursday, January 10• Return date: Thursday, January 17• 2 Adults/,
	);
	// Both flight numbers come from the itinerary, which is given the return trip alone. The last
	// part is the tip for more than one passenger.
	expect(steps).toMatch(/AA 1.*AA 3.*more than one person/);
});

test('a booking is reported before the partner’s page opens', () => {
	const calls: string[] = [];
	jest.spyOn(links, 'open').mockImplementation(async (address) => void calls.push(address));
	jest
		.spyOn(InAppBrowser, 'openTarvolinRedirect')
		.mockImplementation(async (address) => void calls.push(address));
	const report = () => void calls.push('reported');
	// The two names differ and the rate is not 1, so the checks below can tell which name is shown
	// and whether the price was converted.
	const option = {
		name: 'Skyscanner',
		partnerName: 'Paper Plane',
		price: 123.9,
		currency: { currency_code: 'EUR', rate: 0.9 },
		logoUrl: '',
		bookUrl: 'partner',
	};
	const list = render(
		<PartnersLinkList
			onBookNow={report}
			options={[option]}
			shouldShowPriceDiscrepancyNotice={false}
		/>,
	);
	list.getByText('€123');
	list.getByText('Paper Plane');
	fireEvent.click(list.getByRole('button'));
	list.unmount();

	showSteps('checkout', ['elsewhere'], { onBookNow: report });
	// The queries of the first render search the whole document body, so they also find the button
	// of the second page. The list had to be unmounted before, as getByText throws when two
	// buttons match.
	fireEvent.click(list.getByText('Book Now'));
	expect(calls).toEqual(['reported', 'partner', 'reported', 'elsewhere']);
});

test('the notes above the links keep their order, and can be absent', () => {
	const { container, rerender } = render(
		<PartnerLinksHeader
			shouldShowPriceDiscrepancyNotice
			showBookOtherFlightReminder="departing"
			title="Links"
		/>,
	);
	expect(container.textContent).toMatch(
		/Links.*your departing flight.*may not be the lowest.*email us.*Guarantee is not included/,
	);
	// The guarantee note depends on a switch and not on a prop, so it has to be turned off here
	// before the title can stand alone.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(false);
	rerender(<PartnerLinksHeader title="Links" />);
	expect(container.textContent).toBe('Links');
});
