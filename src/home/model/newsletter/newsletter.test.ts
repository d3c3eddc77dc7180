/*
 * Checks the newsletter from the catalogue's reply to what an article offers: who may read it and
 * in which order, its texts and links, and the destination or fare chosen for it. Visibility is
 * judged against the fixed `now`, which lies between `past` and `future`.
 */
import { sampleTrips } from '@/core/trip/sampleReply.fixture';
import {
	cleanText,
	destinationOf,
	entriesOf,
	flightLink,
	highlightsOf,
	hotelLink,
} from './article';
import { readItems, visibleNewsletters } from './catalogue';
import { bestDeal, cheapestDestination, cheapestFare } from './fares';

const now = Date.parse('2030-05-10T12:00:00Z');
const [past, future] = ['2030-05-01', '2030-05-11'];

// A list with entries decides alone, ignoring the date and comparing addresses with their case.
// The trailing comma in the third row makes the list invalid JSON, and its "@" keeps the article
// hidden; without an "@", as in "everybody", it is shown. "null" parses but isn't a list, so it
// counts as none. With "[]" the date decides, and "soon" gives NaN, which is never <= `now`.
test.each<[whitelist: string | null | undefined, date: string | undefined, email: string, boolean]>(
	[
		['["qa@x.com"]', future, 'qa@x.com', true],
		['["qa@x.com"]', past, 'QA@x.com', false],
		['["qa@x.com",]', past, 'qa@x.com', false],
		['[]', past, '', true],
		['[]', future, '', false],
		['[]', 'soon', '', false],
		['', future, '', true],
		['null', future, '', true],
		[null, undefined, '', true],
		['everybody', future, '', true],
	],
)('whitelist %s of %s shown to "%s": %s', (Whitelist, released, email, isShown) => {
	const items = [{ id: '1', Whitelist, Date: released }];
	expect(visibleNewsletters(items, { email, now })).toEqual(isShown ? items : []);
});

test('the latest article comes first, articles without a date last', () => {
	const dates = ['2030-04-30', undefined, '2030-05-01', '', '2029-12-31'];
	const items = readItems({
		items: [null, {}, ...dates.map((day, index) => ({ id: `${index}`, Date: day }))],
	});
	// The ids are positions in `dates`. A missing and an empty date compare as equal, so the
	// stable sort keeps 1 before 3.
	expect(visibleNewsletters(items, { now }).map(({ id }) => id)).toEqual(['2', '0', '4', '1', '3']);
});

test('an article leaves out incomplete parts', () => {
	// The doubled backslash puts a backslash and an "n" into the text, not a line break;
	// `cleanText` converts them.
	const item = {
		id: '1',
		section_Image_1: '1.jpg',
		section_Image_2: '2.jpg',
		section_Para_2: '<b>Bold</b> \\n text',
		item1_header: 'One',
		item1_description: 'first',
		item2_header: 'Two',
		item3_header: 'Three',
		item3_description: 'third',
	};
	expect(highlightsOf(item)).toEqual([{ image: '2.jpg', text: 'Bold \n text' }]);
	expect(entriesOf(item).map(({ title }) => title)).toEqual(['One', 'Three']);
	expect(cleanText(undefined)).toBe('');
});

// The second user is at home by the code alone and the third by the city's name alone, so either
// match is enough for the other destination.
test.each([
	['BOS', 'Boston', 'NYC'],
	['NYC', 'New York City', 'LAX'],
	['JFK', 'New York', 'LAX'],
])('a user in %s (%s) gets the destination %s', (code, city, destination) => {
	const item = { id: '1', airport_Id: 'NYC', city_Name: 'New York', airport_Id_2: 'LAX' };
	expect(destinationOf(item, { code, city }).code).toBe(destination);
});

test('links escape names, and search everywhere without a destination', () => {
	const stay = { departureDate: '2030-05-10', returnDate: '2030-05-14' };
	// Spaces become hyphens before the name is encoded. The slash must be escaped, or it would
	// split the name into two segments.
	expect(hotelLink('7', 'Dallas/Fort Worth?', stay)).toBe(
		'tarvolin://hotels/7/Dallas%2FFort-Worth%3F/2030-05-10/2030-05-14',
	);
	expect(flightLink('JFK', undefined, '2030-05-10')).toBe('tarvolin://flights/JFK/2030-05-10');
});

test('the cheapest fare has the local date at the airport', () => {
	// 20:00 at -10:00 is already 06:00 UTC on the next day, so a date taken in UTC would be one
	// day late.
	const trip = (takeOff: string, one_way_price: number) => ({
		segments: [`AA1 JFK 2031-06-${takeOff}T20:00:00-10:00 LAX 2031-06-30T23:00:00-08:00`],
		one_way_price,
	});
	const trips = sampleTrips([trip('02', 12_000), trip('03', 9_950), trip('04', 9_900)]);
	// Prices of 9,950 and 9,900 both come out as 99 whole dollars, so the earlier trip in the list
	// wins.
	expect(cheapestFare(trips)).toEqual({
		departureDate: '2031-06-03',
		returnDate: '2031-06-07',
		bestPrice: 99,
	});
	expect(cheapestFare([])).toBeUndefined();
});

test('an article about anywhere suggests the best deal from here, or the cheapest city', () => {
	const deal = (src_code: string, dst_code: string, discount: number | null) => ({
		src_code,
		dst_code,
		discount,
		depart_date: future,
		return_date: null,
		price: 100,
		savings: null,
	});
	const codes = ['JFK', 'LAX', 'MIA', 'SFO'];
	const airports = Object.fromEntries(codes.map((code) => [code, { code, city: `in ${code}` }]));
	// MIA and SFO tie at 0.4 and the first wins. The higher discounts don't count: one deal starts
	// in BOS, and XXX isn't among the airports.
	const deals = [
		deal('JFK', 'LAX', null),
		deal('JFK', 'MIA', 0.4),
		deal('JFK', 'SFO', 0.4),
		deal('BOS', 'SFO', 0.9),
		deal('JFK', 'XXX', 0.8),
	];
	expect(bestDeal({ airports, deals }, 'JFK', past)).toEqual({ airport: 'MIA', city: 'in MIA' });
	expect(bestDeal({ airports, deals }, 'NYC', past)).toBeUndefined();

	const trip = (city: string, cost: number) => ({ city, cost, hidden_city: false });
	// XXX is the cheapest but has no name in `cities`, so it is skipped. OSL and PAR tie, and the
	// first wins.
	const trips = [trip('ROM', 300), trip('OSL', 200), trip('PAR', 200), trip('XXX', 100)];
	const cities = { ROM: { name: 'Rome' }, OSL: { name: 'Oslo' }, PAR: { name: 'Paris' } };
	const cheapest = { airport: 'OSL', city: 'Oslo' };
	expect(cheapestDestination({ trips, cities })).toEqual(cheapest);
	// The same trips as an object with their positions as keys.
	expect(cheapestDestination({ trips: { ...trips }, cities })).toEqual(cheapest);
	expect(cheapestDestination({})).toBeUndefined();
});
