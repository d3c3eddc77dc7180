import { Hono } from 'hono';
import { citiesById } from './data/cities';
import { findAddresses, toPlace } from './data/streetAddresses';

/** Typed somewhere in an address, these words make the service behave like on a bad day. */
const badDays = {
	nowhere: { status: 'ZERO_RESULTS', predictions: [] },
	denied: { status: 'REQUEST_DENIED', error_message: 'This key is not allowed to ask.' },
};

const pause = (text: string) =>
	new Promise((done) => setTimeout(done, /slow/i.test(text) ? 3000 : 0));

/** Answers in place of Google's web service for places. */
export const googlePlaces = new Hono()
	.get('/autocomplete/json', async (context) => {
		const input = context.req.query('input') ?? '';
		await pause(input);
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
		const [, id = '', street = ''] = /^(\d+):(.*)$/.exec(context.req.query('placeid') ?? '') ?? [];
		await pause(street);
		const city = (await citiesById()).get(id);
		if (!city) return context.json({ status: 'NOT_FOUND' });
		const { formatted_address, address_components } = toPlace(street, city);
		// A place in the sea has a name and no address.
		return context.json({
			status: 'OK',
			result: /lighthouse/i.test(street)
				? { formatted_address }
				: { formatted_address, address_components },
		});
	});
