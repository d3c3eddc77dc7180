import { placeOf } from '../demo/data/places';
import { writeBookingToken } from '../demo/flights/booking';
import { findJourneys } from '../demo/flights/findJourneys';
import { firstLeg, isHiddenCity, type Journey, writeFlightHash } from '../demo/flights/Journey';
import type { Walk } from './journey';
import { button, inDays, pickPlace, pickWeek } from './steps';

const day = inDays(40);

/** An ordinary trip from New York to Los Angeles with this airline, which decides who sells it. */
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

/** The cells that can be tapped. */
export const flightCells = ({ page }: Walk) =>
	page.locator('[data-testid="Flights.cell"]:not([aria-hidden=true])');

/** Searches a round trip from New York to Los Angeles, and filters by airline. */
export async function searchFlights(walk: Walk, airline: string) {
	const { page } = walk;
	await page.goto('/');
	await page.getByTestId('Tabs.Search').click();
	await page.getByTestId('Search.source').click();
	await pickPlace(walk, 'new york', 'NYC');
	await page.getByTestId('Search.destination').click();
	await pickPlace(walk, 'los ang', 'LAX');
	await button(walk, 'Select dates').click();
	await pickWeek(walk);
	await button(walk, 'Search Flights').click();
	await button(walk, 'No thanks, another time!').click();
	await page.getByText('Prediction: ').waitFor();
	await button(walk, 'Airlines').click();
	await button(walk, new RegExp(`^${airline}.*only$`)).click();
	await button(walk, 'Done').click();
}
