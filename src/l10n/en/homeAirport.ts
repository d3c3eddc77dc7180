/**
 * Holds the English texts for choosing a home airport, without placeholders.
 */
export const homeAirport = {
	home_airport_title: "What's Your Home Airport?",
	home_airport_subtitle:
		'Get the best deals for you delivered straight to you. Fares up to 60% off.',
	home_airport_saving: 'Saving…',
} as const;
