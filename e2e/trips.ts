import { placeOf } from '../demo/data/places';
import { writeBookingToken } from '../demo/flights/booking';
import { findJourneys } from '../demo/flights/findJourneys';
import { firstLeg, isHiddenCity, type Journey, writeFlightHash } from '../demo/flights/Journey';
import type { Walk } from './journey';
import { button, inDays } from './steps';

const day = inDays(40);

/** An ordinary trip from New York to Los Angeles that begins with this airline: who sells it depends on that. */
async function findTrip(airline: string): Promise<Journey> {
	const [from, to] = await Promise.all([placeOf('NYC'), placeOf('LAX')]);
	const found = await findJourneys(from?.airports ?? [], to?.airports ?? [], day);
	const trip = found.find(
		({ journey }) =>
			firstLeg(journey).airline === airline && !isHiddenCity(journey) && !journey.secondTicketFrom,
	);
	if (!trip) throw new Error(`${airline} doesn't fly`);
	return trip.journey;
}

/** Taps "Book Now" on such a trip. */
export async function book(walk: Walk, airline: string, more = '') {
	const { legs } = await findTrip(airline);
	const code = legs.map(({ airline, number }) => `${airline}${number}`).join('-');
	await walk.page.goto(`/flights/NYC/LAX/${day}?pushPermission=authorized${more}#trip=${code}`);
	await button(walk, 'Book Now').click();
}

/** Opens the checkout of such a trip by its link. */
export async function openCheckout({ page }: Walk) {
	const trip = writeFlightHash(await findTrip('AA'));
	await page.goto(`/flights/book/${writeBookingToken({ trip })}?pushPermission=authorized`);
}
