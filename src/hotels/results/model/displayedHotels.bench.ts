/*
 * Times how long the hotel list takes to follow a change of filters. Each set of filters gets one
 * state, which goes through `displayedHotels` twice, and both times are reported with a limit of
 * 50 ms.
 */
import { report } from '@test/report';
import { type HotelFiltersState, initialFilters } from './filters/HotelFiltersState';
import { mapObjectOf } from './HotelMapObject';
import { displayedHotels } from './HotelsState';
import { manyHotels } from './manyHotels.fixture';

const hotels = manyHotels(2000);
/**
 * Beside a name, a rating of 5 and one star would add no rule. The values 5.1 and '2' keep both
 * rules in force.
 */
const changes: Record<string, HotelFiltersState> = {
	'no filter': {},
	'at first': initialFilters,
	'by price': { sort: 'price' },
	'by discount': { sort: 'discount' },
	'every filter': {
		sort: 'discount',
		bestDealsOnly: true,
		price: { lower: 50, upper: 400 },
		userRating: 5.1,
		stars: '2',
		hotelName: 'h',
		amenities: { 5: true },
		chains: { '': true },
	},
};

for (const [name, filtersState] of Object.entries(changes)) {
	// The map has found the same hotels, so the list has to remove duplicates.
	const state = {
		hotels,
		mapObjects: hotels.map(mapObjectOf),
		showMap: true,
		bBox: [-75, 39, -73, 41] as [number, number, number, number],
		filtersState,
	};
	for (const turn of ['first', 'next']) {
		const start = performance.now();
		displayedHotels(state);
		const time = performance.now() - start;
		report(`2,000 hotels, ${name}, ${turn} change`, time, 'ms', { atMost: 50 });
	}
}
