/** A city with hotels. For the default city, only the name and the id are known. */
export type HotelSuggestion = {
	/** The city's id, a whole number as text. */
	objectID: string;
	city: string;
	state_code?: string;
	country?: string;
	hotel_count?: number;
	_geoloc?: { lat: number; lng: number };
};
