/*
 * Turns the chosen flights into a booking token and describes the booking behind it. The token is
 * read back at once, which shows whether the flights can still be found. The app gets the token
 * with a summary, or a redirect to the partner's page.
 */
import { text } from '../fields';
import { readBooking, writeBookingToken } from '../flights/Booking';
import { isHiddenCity, keyOf } from '../flights/Journey';
import type { Operation } from '../Operation';

export const POST: Operation = async ({ fields, context }) => {
	const tiny = writeBookingToken(fields);
	const booking = await readBooking(tiny);
	if (!booking) return { success: false, message: 'This flight is no longer for sale.' };

	const journeys = [booking.there, booking.back].flatMap((priced) => priced?.journey ?? []);
	if (text(fields.redirect) === 'true') {
		const flights = journeys.map(keyOf).join(', ');
		// 303 makes the browser load the page with GET after this POST.
		return context.redirect(`/partner/Paper%20Plane?${new URLSearchParams({ flights })}`, 303);
	}
	const legs = journeys.flatMap((journey) => journey.legs);
	const airports = legs.flatMap(({ from, to }) => [from, to]);
	// The country of the first departure counts as home: US to GB and back leaves just GB in the
	// list below.
	const origin = airports[0]?.country;
	return {
		success: true,
		tiny,
		info: {
			isHiddenCity: journeys.some(isHiddenCity),
			nonOriginCountries: [...new Set(airports.map(({ country }) => country))].filter(
				(country) => country !== origin,
			),
			cities: Object.fromEntries(airports.map(({ code, city }) => [code, city])),
			to: booking.there.journey.legs.at(-1)?.to.code,
		},
	};
};
