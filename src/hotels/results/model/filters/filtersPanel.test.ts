/*
 * Checks the filters while they are edited in the panel: which options it opens with, in which
 * order they are listed, and when typing a name turns the best deals off. The second test applies
 * changes one after the other and compares each with the filters at opening.
 */
import { type HotelResult, readHotel } from '@/core/hotels/HotelResult';
import { changePanel, openPanel, optionOrders, type PanelFilters } from './filtersPanel';

let id = 0;
function hotel(dollars: number, chain_name?: string): HotelResult {
	const rates = { ridevadir_low_rate: dollars };
	const made = readHotel({ id: id++, name: '', location: { lat: 0, lng: 0 }, chain_name, rates });
	if (!made) throw new Error('No hotel');
	return made;
}

const paris = {
	hotels: [hotel(57, 'Bellevue'), hotel(399), hotel(80, 'Amélie')],
	amenities: { 5: 'Wifi', 30: 'Bikes', 7: 'Parking' },
	isMap: false,
};

test('the panel adds options chosen in another city to those on offer', () => {
	const panel = openPanel(paris, {
		stars: '3',
		price: { upper: 200 },
		priceRange: { lower: 55, upper: 215 },
		amenities: { 7: true, 2: false },
		chains: { Yorkers: true, Brooklynites: false },
	});
	// The old range is replaced by one from the Paris hotels: 57 goes down to 55, and 399 to 395
	// plus a step of 5.
	expect(panel).toMatchObject({
		stars: '3',
		userRating: 5,
		price: { upper: 200 },
		priceRange: { lower: 55, upper: 400 },
	});
	expect(panel.amenities).toEqual({ 5: false, 30: false, 7: true });
	expect(panel.chains).toEqual({ '': false, Amélie: false, Bellevue: false, Yorkers: true });
	// By label, Bikes (30) comes before Wifi (5), though the codes would sort the other way.
	expect(optionOrders(panel, paris.amenities)).toEqual({
		amenities: ['7', '30', '5'],
		chains: ['Yorkers', '', 'Amélie', 'Bellevue'],
	});
});

// Only the change between an old and a new name sets `bestDealsOnly`. In the last case, 'O' turns
// it off, the user turns it on again, and 'Op' leaves it alone because the name was new already.
test.each<[string, boolean, Partial<PanelFilters>[]]>([
	['a new name', false, [{ hotelName: 'O' }, { hotelName: 'Opera' }]],
	['a name that is deleted again', true, [{ hotelName: 'O' }, { hotelName: undefined }]],
	['a blank after the old name', true, [{ hotelName: 'Bellevue ' }]],
	[
		'a new name among the best deals',
		true,
		[{ hotelName: 'O' }, { bestDealsOnly: true }, { hotelName: 'Op' }],
	],
])('%s is looked for only among the best deals: %j', (_, isAmongDeals, changes) => {
	const opened = openPanel(paris, { bestDealsOnly: true, hotelName: 'Bellevue' });
	const panel = changes.reduce<PanelFilters>(
		(filters, change) => changePanel(filters, change, opened),
		opened,
	);
	expect(panel.bestDealsOnly).toBe(isAmongDeals);
});
