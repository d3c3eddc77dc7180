import type { AirportInfo } from '@/core/location/LocationValue';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';

/** Whether the airport belongs to the city; others in the world may have the same name. */
export const isInCityOf = (
	{ city, state, country }: AirportInfo,
	destination: HotelSuggestion,
): boolean =>
	city === destination.city && state === destination.state_code && country === destination.country;
