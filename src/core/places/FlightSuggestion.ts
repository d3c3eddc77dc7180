/** A place of a flight search. */
export type FlightSuggestion = {
	title: string;
	/** City, state and country of an airport, the kind of any other place; may be empty. */
	subtitle: string;
	/** Path on the image server; null for places that the app builds. */
	image: string | null;
	/** Three capital letters for airports and cities. */
	code?: string;
	/** The backend's identifier, equal to the code of an airport. */
	_slug: string;
};

/** Stands between the city, the state and the country. */
export const suggestionSubtitleSeparator = ',';

/** The form in which earlier versions stored a place. */
export type FlightSuggestionV1 = { name: string; location?: string; value: string };
