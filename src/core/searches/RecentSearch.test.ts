/*
 * Converts searches to their stored form and back, and shows what survives. A flight's places come
 * back with just a code or slug and a short name, while a hotel search returns complete.
 */
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearch } from './FlightSearch';
import { hotelSearchIn } from './HotelSearch';
import {
	recentFlightSearchOf,
	recentHotelSearchOf,
	repeatedFlightSearch,
	repeatedHotelSearch,
} from './RecentSearch';

const JFK = {
	title: 'Kennedy',
	subtitle: 'New York,NY,United States',
	image: '/img/hint/plane.png',
	code: 'JFK',
	_slug: 'JFK',
};
/**
 * Without an airport code, the slug identifies the place and its title is kept as the region name.
 */
const spain: FlightSuggestion = {
	title: 'Spain',
	subtitle: 'Country',
	image: null,
	_slug: 'spain',
};
const search: FlightSearch = {
	srcSuggestion: JFK,
	dstSuggestion: spain,
	departureDate: '2030-05-02',
	returnDate: undefined,
	passengers: new Passengers(2),
	fareClass: 'economy',
};

test('a stored flight search can be repeated', () => {
	const recent = recentFlightSearchOf(search);
	expect(recent).toMatchObject({
		fromAirportCode: 'JFK',
		fromAirportCity: 'New York',
		fromRegionName: undefined,
		toAirportCode: 'spain',
		toRegionName: 'Spain',
		toDate: undefined,
	});
	// Only fallbacks: the record has its own passengers and fare class, which win.
	const later = { passengers: new Passengers(1), fareClass: 'first' } as const;
	// A null return date must become undefined, which is how a `FlightSearch` marks one way.
	expect(repeatedFlightSearch({ ...recent, toDate: null }, later)).toMatchObject({
		srcSuggestion: { _slug: 'JFK', subtitle: 'New York' },
		dstSuggestion: { _slug: 'spain', subtitle: 'Spain' },
		returnDate: undefined,
		passengers: { adults: 2 },
		fareClass: 'economy',
	});
});

test('a stored hotel search can be repeated', () => {
	const miami = { objectID: '7', city: 'Miami', _geoloc: { lat: 25, lng: -80 } };
	// The clock is real here, and `hotelSearchIn` would replace a past check-in with today.
	const search = { ...hotelSearchIn(miami, '2130-05-02', '2130-05-04'), rooms: 2 };
	// Storage keeps JSON, which turns `Passengers` into a plain object. `toEqual` ignores that
	// difference in type.
	const stored = JSON.parse(JSON.stringify(recentHotelSearchOf(search)));
	expect(stored).toMatchObject({ ID: '7', destination_city: 'Miami', checkin_date: '2130-05-02' });
	expect(repeatedHotelSearch(stored)).toEqual(search);
});
