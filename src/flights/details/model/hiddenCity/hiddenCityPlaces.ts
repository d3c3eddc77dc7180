/*
 * Gathers the places that the hidden-city warnings name, from a trip and its booking info.
 */
import type { FlightBookHandoff } from '../booking/FlightBookHandoff';
import type { HiddenCityNotesParams } from './HiddenCityNotesParams';

/** What the hidden-city warnings say of a trip. */
export function hiddenCityPlaces({
	trip,
	info,
}: Pick<FlightBookHandoff, 'trip' | 'info'>): Omit<
	HiddenCityNotesParams,
	'onComplete' | 'onClose'
> {
	const { cities, nonOriginCountries, to } = info;
	const airport = trip.getDstAirport();
	// An unlisted destination falls back to the city in the trip's reply; an unlisted ticket end
	// becomes empty.
	return {
		destinationCity: cities[airport] ?? trip.getResponse().info.to.city,
		destinationAirportCode: airport,
		finalDestinationCity: cities[to] ?? '',
		nonOriginCountries,
	};
}
