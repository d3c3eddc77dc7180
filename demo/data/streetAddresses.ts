/*
 * Invents addresses for whatever street is typed: findAddresses pairs the text with up to six
 * cities, and toPlace turns such a pair into a formatted address and its components. Nothing
 * checks that the street exists. Postal codes are seeded by the street, so the same pair gives the
 * same place each time.
 */
import { type City, citiesById } from './cities';
import { seeded } from './seeded';

/** Whatever street is typed is found in some cities; the most likely ones first. */
const usualCities = ['New York', 'Toronto', 'Los Angeles', 'London', 'Chicago', 'Paris'];

export async function findAddresses(typed: string) {
	// "12 Main St, Tor" gives the street "12 Main St" and the city "Tor"; text after a second
	// comma is ignored.
	const [street = '', inCity = ''] = typed.split(',').map((part) => part.trim());
	const cities = [...(await citiesById()).values()];
	// A typed city matches by the start of its name. Otherwise each usual name takes the first
	// city so called, which is the one with the busiest airport.
	const found = inCity
		? cities.filter(({ name }) => name.toLowerCase().startsWith(inCity.toLowerCase()))
		: usualCities.flatMap((name) => cities.find((city) => city.name === name) ?? []);
	return found.slice(0, 6).map((city) => ({ street, city }));
}

const postalCodes: Record<string, (street: string) => string> = {
	US: (street) => String(seeded('zip', street).whole(10000, 99999)),
	GB: (street) => `EC${seeded('zip', street).whole(1, 4)}A 1BB`,
	CA: (street) => `M${seeded('zip', street).whole(1, 9)}V 2T6`,
};

/**
 * Countries without a format of their own get five digits, as in the US.
 */
const postalCodeOf = (street: string, { airport }: City) =>
	(postalCodes[airport.countryCode] ?? postalCodes.US)?.(street) ?? '';

/** As Google's service writes a place. */
export function toPlace(street: string, city: City) {
	const { name, state, country, airport } = city;
	const code = postalCodeOf(street, city);
	// "12b Main Street" splits into "12b" and "Main Street". Without a leading number nothing
	// matches, and the whole text becomes the route.
	const [, number, route = street] = /^(\d\S*) (.+)$/.exec(street) ?? [];
	const parts: [type: string, long: string | undefined, short?: string][] = [
		['street_number', number],
		['route', route],
		['locality', name],
		['administrative_area_level_1', state],
		['country', country, airport.countryCode],
		['postal_code', code],
	];
	// An empty state leaves no stray space before the postal code. Components without a value are
	// left out, and only the country has a short name that differs from the long one.
	return {
		formatted_address: [street, name, `${state} ${code}`.trim(), country].join(', '),
		address_components: parts.flatMap(([type, long_name, short_name = long_name]) =>
			long_name ? { long_name, short_name, types: [type] } : [],
		),
	};
}
