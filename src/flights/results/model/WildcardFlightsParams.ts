import type { FlightSearchParams } from './FlightSearchParams';

/** A search from one place to anywhere; without a place, from wherever the device is. */
export type WildcardFlightsParams = Partial<
	Pick<
		FlightSearchParams,
		'srcSuggestion' | 'departureDate' | 'returnDate' | 'passengers' | 'fareClass' | 'needsUpdate'
	>
> & {
	viewMode?: 'map' | 'list';
	/** What the map last showed. */
	region?: { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };
};
