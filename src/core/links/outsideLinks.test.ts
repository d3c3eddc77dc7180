/*
 * Checks the links that lead out of the app: car searches, maps, and addresses that get new
 * parameters.
 */
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { CARS_SEARCH_URL, MAPS_URL, urlWithParams } from './outsideLinks';

test('a car search carries plain, encoded city names and the own referral id', () => {
	const search = {
		pickup_city: 'São Paulo',
		dropoff_city: 'Kraków',
		pickup_date: '20300501T10:00',
		dropoff_date: '20300508T10:00',
	};

	// "ã" and "ó" lose their accents before encoding, so only the space is left to escape.
	expect(CARS_SEARCH_URL(search)).toMatch(
		/\/rental-cars\/listings\/Sao%20Paulo\/Krakow\/20300501T10:00\/20300508T10:00\/list\?refid=\w+$/,
	);
	expect(CARS_SEARCH_URL(search, 'MINE')).toMatch(/refid=MINE$/);
});

test('special characters in a place name don’t break a map link', () => {
	const place = { lat: 40.5, lng: -73.25, title: 'A&B Rentals (JFK) #2' };
	// `%232` is the encoded `#` followed by the 2 of the title. Spaces and brackets stay as they
	// are.
	const query = '?q=loc:40.5,-73.25(A%26B Rentals (JFK) %232)';

	expect(MAPS_URL(place)).toBe(`https://www.google.com/maps/${query}`);
	// `MAPS_URL` checks the platform at each call, so replacing the property is enough.
	jest.replaceProperty(DeviceProfile, 'isIOS', true);
	expect(MAPS_URL(place)).toBe(`maps://${query}`);
});

test('a parameter of an address is replaced, the others stay', () => {
	// `x` keeps its place, and the space becomes a plus, as `URLSearchParams` writes it.
	expect(urlWithParams('https://example.com/a?x=1&banner=yes', { banner: 'no way' })).toBe(
		'https://example.com/a?x=1&banner=no+way',
	);
});
