/*
 * Checks which sections appear for flights, hotels and cars, in which order and with how many
 * rows. A shared set of facts is overridden one or two at a time, and the sections are reduced to
 * pairs of title and row count.
 */
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import { Passengers } from '@/core/passengers/Passengers';
import type { SearchRow } from '@/core/searches/searchRows';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { searchSections } from './searchSections';

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;

const recent: SearchRow = {
	type: 'hotel',
	meta: {
		ID: '7',
		destination_city: 'Miami',
		checkin_date: '2026-03-10',
		checkout_date: '2026-03-12',
		rooms: 1,
		passengers: new Passengers(2),
	},
	key: '',
	title: 'Miami',
};

test("lists tonight's hotel or the favorites before the recent searches", () => {
	// The index serves as the id. The dates fall one day before, on and two days after the `today`
	// below, so the boundary itself is covered: departing today still counts.
	const favorites = ['2026-03-09', '2026-03-10', '2026-03-12'].map(
		(depart_date, id): FlightSearchAlert => ({
			id,
			src: 'JFK',
			dst: 'CDG',
			src_city: null,
			dst_city: 'Paris',
			depart_date,
			return_date: null,
			enabled: true,
			filters: null,
			price: 0,
			price_diff: 0,
		}),
	);
	const facts = {
		hasCarsForm: true,
		recents: [recent],
		favorites,
		favoritesCount: 3,
		today: '2026-03-10',
		airport: { src: 'JFK', city: 'New York', objectID: 7 } as AirportInfo,
	};
	const sections = (viewType: SuggestionsViewType, more = {}) =>
		searchSections({ ...facts, viewType, ...more }).map(({ title, data }) => [title, data.length]);
	expect(sections(FLIGHTS)).toEqual([
		// Without the one that has departed.
		['Favorites', 2],
		['Recent searches', 1],
	]);
	// Two alerts are still ahead, but the limit of 1 cuts them to one row, and the empty recent
	// section disappears.
	expect(sections(FLIGHTS, { favoritesCount: 1, recents: [] })).toEqual([['Favorites', 1]]);
	expect(sections(HOTELS, { recents: [] })).toEqual([['Suggested search', 1]]);
	expect(sections(HOTELS, { airport: undefined })).toEqual([['Recent searches', 1]]);
	expect(sections(CARS)).toEqual([['Recent searches', 1]]);
	// The recent search is still in the facts; the missing form alone empties the list.
	expect(sections(CARS, { hasCarsForm: false })).toEqual([]);
});
