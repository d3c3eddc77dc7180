/*
 * Follows searches from the form or the history to the parameters that the result pages receive.
 * The flight case checks the encoded query text, the car case both shapes of a car search.
 */
import { encodeData } from '@/core/backend/encodeData';
import { Passengers } from '@/core/passengers/Passengers';
import { repeatedFlightSearch } from '@/core/searches/RecentSearch';
import { startingForm } from '../form/startingForm';
import { carSearchOf, carSearchRedirectOf } from './carSearch';
import { milesQueryOf } from './flightSearch';

test('a one-way search on the miles site has no return date', () => {
	// The null `toDate` has to pass through the repeated search and the query without turning into
	// an empty or "null" `return` parameter.
	const repeated = repeatedFlightSearch(
		{
			fromAirportCode: 'JFK',
			toAirportCode: 'LAX',
			fromAirportCity: '',
			toAirportCity: '',
			fromDate: '2030-05-02',
			toDate: null,
			filters: { stops: { none: true } },
		},
		{ passengers: new Passengers(2), fareClass: 'economy' },
	);
	// %5B and %5D are encoded brackets, so the nested filter reads filters[stops][none]=true.
	expect(encodeData(milesQueryOf(repeated))).toBe(
		'from=JFK&to=LAX&depart=2030-05-02&fare_class=economy&filters%5Bstops%5D%5Bnone%5D=true' +
			'&counts%5Badults%5D=2&counts%5Bchildren%5D=0&counts%5Binfants_lap%5D=0&counts%5Binfants_seat%5D=0',
	);
});

test('a car goes back to where it was picked up unless another place is chosen', () => {
	const details = {
		initialPickupDate: '2030-05-02',
		initialPickupTime: '09:30',
		initialDropoffDate: '2030-05-09',
		initialDropoffTime: '12:00',
	};
	// This place has no `_slug`, so its coordinates 42 and -71 are expected as the slug "42,-71".
	const cars = {
		...startingForm(),
		carsSource: { objectID: '7', city: 'Boston', state_code: 'MA', _geoloc: { lat: 42, lng: -71 } },
	};
	expect(carSearchOf(cars, details)).toMatchObject({
		initialPickupCityName: 'Boston, MA',
		initialPickupCitySlug: '42,-71',
		initialDropoffCityName: 'Boston, MA',
		initialDropoffCitySlug: '42,-71',
	});
	// A place with its own `_slug` keeps it, and the drop-off no longer copies the pick-up.
	const carsDestination = { title: 'Logan', subtitle: '', _slug: 'BOS' };
	expect(carSearchOf({ ...cars, carsDestination }, details)?.initialDropoffCitySlug).toBe('BOS');
	expect(carSearchRedirectOf(cars, details)).toEqual({
		pickup_city: 'Boston, MA',
		dropoff_city: 'Boston, MA',
		pickup_date: '20300502T09:30',
		dropoff_date: '20300509T12:00',
	});
});
