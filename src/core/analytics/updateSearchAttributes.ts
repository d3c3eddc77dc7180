/*
 * Records a search twice from one route text: as a user property, which the next search of that
 * kind replaces, and as an event of the screen.
 */
import { addEvent } from './addEvent';
import { forwardFlightSearch } from './ecommerce/socialEvents';
import { setUserAttribute } from './setUserAttribute';

export function updateFlightSearchAttributes(
	screen: string,
	sourceCode: string,
	destinationCode: string,
	departureDate: string,
	returnDate = '',
): void {
	// Without a return date the text keeps its last hyphen, as in "AMS-JFK | date-".
	const route = `${sourceCode}-${destinationCode} | ${departureDate}-${returnDate}`;
	setUserAttribute('flight_search', route);
	addEvent('new_flight_search', screen, { route });
	forwardFlightSearch(sourceCode, destinationCode);
}

export function updateHotelSearchAttributes(
	screen: string,
	cityName: string,
	checkinDate: string,
	checkoutDate: string,
): void {
	const route = `${cityName} | ${checkinDate}-${checkoutDate}`;
	setUserAttribute('hotel_search', route);
	addEvent('new_hotel_search', screen, { route });
}
