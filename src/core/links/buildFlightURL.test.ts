/*
 * Checks the links to flight searches: which values they leave out, how filters are encoded, and
 * when the fare class is included.
 */
import { Passengers } from '@/core/passengers/Passengers';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { buildFlightURL } from './buildFlightURL';

const search = { fromAirport: 'JFK', toAirport: 'LAX', fromDate: '2030-05-01' };

// The number of adults is the exception: it is written even when it is 1.
test('leaves out default values', () => {
	expect(
		buildFlightURL({ ...search, toDate: null, filters: {}, passengers: new Passengers() }),
	).toBe('http://localhost/flights/JFK/LAX/2030-05-01?adults=1');
});

test('links into the app carry filters that are decoded twice, and the chosen trip', () => {
	const filters = { airlines: { 'A&B 1': true } };
	const link = buildFlightURL(
		{ ...search, filters, passengers: new Passengers(2, 1, 0, 1), selectedFlight: 'key' },
		'tarvolin://',
	);
	const [address, query = ''] = link.split('?');

	// The scheme keeps both slashes, as a slash at the end of the base is replaced by one, not
	// doubled.
	expect(address).toBe('tarvolin://flights/JFK/LAX/2030-05-01');
	expect(link).toMatch(/&adults=2&children=1&infants_seat=1#trip=key$/);
	// `get` undoes the outer encoding and `decodeURI` the inner one. The `&` in the airline's name
	// survives because the outer one escapes it.
	expect(JSON.parse(decodeURI(new URLSearchParams(query).get('filters') ?? ''))).toEqual(filters);
});

test('has the fare class only if the user can choose one', () => {
	expect(buildFlightURL({ fareClass: 'business' })).toBe(
		'http://localhost/flights?fare_class=business',
	);
	// The setting is read when a link is built, so the same argument now gives another link.
	LocalDataStorage.setFareClassSelectionEnabled(false);
	expect(buildFlightURL({ fareClass: 'business' })).toBe('http://localhost/flights');
});
