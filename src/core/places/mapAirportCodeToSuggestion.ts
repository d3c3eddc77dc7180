import type { FlightSuggestion } from './FlightSuggestion';

/** A place of which only the code or slug is known, and at best what stands below it. */
export const mapAirportCodeToSuggestion = (code: string, subtitle = ''): FlightSuggestion => ({
	title: code,
	subtitle,
	image: null,
	code,
	_slug: code,
});
