import type { AirportInfo } from '@/core/location/LocationValue';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';

/** The city around the located airport; null when it has no hotels. */
export function mapAirportToHotelCity(airport: AirportInfo): HotelSuggestion | null {
	const { objectID, city, state, country, latitude: lat, longitude: lng } = airport;
	if (!objectID) return null;
	const _geoloc = lat === undefined || lng === undefined ? undefined : { lat, lng };
	return { objectID: String(objectID), city, state_code: state, country, _geoloc };
}

/** Whether the airport belongs to the city; others in the world may have the same name. */
export const isInCityOf = (
	{ city, state, country }: AirportInfo,
	destination: HotelSuggestion,
): boolean =>
	city === destination.city && state === destination.state_code && country === destination.country;
