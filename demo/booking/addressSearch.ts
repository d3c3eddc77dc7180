/*
 * Serves address suggestions and place details in Google's format, made up from the list of
 * cities. The first route combines the typed street with matching cities and packs both into
 * `place_id`; the second unpacks that id and builds the full address. No state is kept between the
 * two calls. Certain words in the input bring about failures, delays or a place without address
 * parts.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { type City, citiesById } from '../data/cities';
import { seeded } from '../data/seeded';

/** Words that, typed anywhere in an address, make the service fail. */
const badDays = {
	nowhere: { status: 'ZERO_RESULTS', predictions: [] },
	denied: { status: 'REQUEST_DENIED', error_message: 'This key is not allowed to ask.' },
};

/**
 * "slow" anywhere in the text, in upper or lower case, delays the reply by three seconds. In the
 * details route it is looked for in the street.
 */
const pause = (text: string) => wait(/slow/i.test(text) ? 3000 : 0);

/** Stands in for Google's web service for places. */
export const googlePlaces = new Hono()
	.get('/autocomplete/json', async (context) => {
		const input = context.req.query('input') ?? '';
		await pause(input);
		// The words are tried in the order of `badDays`, so a text with both gets the answer for
		// "nowhere".
		const badDay = Object.entries(badDays).find(([word]) => input.toLowerCase().includes(word));
		if (badDay) return context.json(badDay[1]);
		const predictions = (await findAddresses(input)).map(({ street, city }) => ({
			place_id: `${city.id}:${street}`,
			structured_formatting: {
				main_text: street,
				secondary_text: [city.name, city.state, city.country].filter(Boolean).join(', '),
			},
		}));
		return context.json({ status: 'OK', predictions });
	})
	.get('/details/json', async (context) => {
		// Splits at the first colon, so a street may contain colons itself. An id in another form
		// leaves both parts empty.
		const [, id = '', street = ''] = /^(\d+):(.*)$/.exec(context.req.query('placeid') ?? '') ?? [];
		await pause(street);
		const city = (await citiesById()).get(id);
		if (!city) return context.json({ status: 'NOT_FOUND' });
		const { formatted_address, address_components } = toPlace(street, city);
		// A place in the sea has a name but no address.
		return context.json({
			status: 'OK',
			result: /lighthouse/i.test(street)
				? { formatted_address }
				: { formatted_address, address_components },
		});
	});

/** Every street is found in some of these cities, the most likely ones first. */
const usualCities = ['New York', 'Toronto', 'Los Angeles', 'London', 'Chicago', 'Paris'];

/**
 * The text before the first comma is the street, and the text after it the start of a city's name:
 * "5 Elm Street, Lon" offers that street in cities beginning with "Lon". Without a city the usual
 * ones are taken, skipping names not in the list. At most six come back.
 */
async function findAddresses(typed: string) {
	const [street = '', inCity = ''] = typed.split(',').map((part) => part.trim());
	const cities = [...(await citiesById()).values()];
	const found = inCity
		? cities.filter(({ name }) => name.toLowerCase().startsWith(inCity.toLowerCase()))
		: usualCities.flatMap((name) => cities.find((city) => city.name === name) ?? []);
	return found.slice(0, 6).map((city) => ({ street, city }));
}

/**
 * Seeded by the street alone, so the same street has the same code in every city of a country.
 */
const postalCodes: Record<string, (street: string) => string> = {
	US: (street) => String(seeded('zip', street).whole(10000, 99999)),
	GB: (street) => `EC${seeded('zip', street).whole(1, 4)}A 1BB`,
	CA: (street) => `M${seeded('zip', street).whole(1, 9)}V 2T6`,
};

/**
 * Countries without a format of their own get a five-digit code like the US.
 */
const postalCodeOf = (street: string, { airport }: City) =>
	(postalCodes[airport.countryCode] ?? postalCodes.US)?.(street) ?? '';

/** The place in the format of Google's service. */
function toPlace(street: string, city: City) {
	const { name, state, country, airport } = city;
	const code = postalCodeOf(street, city);
	// "12b Mill Lane" splits into "12b" and "Mill Lane". A street without a leading number becomes
	// the route as a whole, and `street_number` is then dropped below for having no value.
	const [, number, route = street] = /^(\d\S*) (.+)$/.exec(street) ?? [];
	const parts: [type: string, long: string | undefined, short?: string][] = [
		['street_number', number],
		['route', route],
		['locality', name],
		['administrative_area_level_1', state],
		['country', country, airport.countryCode],
		['postal_code', code],
	];
	return {
		formatted_address: [street, name, `${state} ${code}`.trim(), country].join(', '),
		address_components: parts.flatMap(([type, long_name, short_name = long_name]) =>
			long_name ? { long_name, short_name, types: [type] } : [],
		),
	};
}
