/** The parts of an itinerary on show. */
export const SectionFlightDetailsType = {
	ONE_WAY: 0,
	TRIP_TO: 1,
	TRIP_BACK: 2,
	PRICE_HISTORY: 3,
} as const;

export type SectionFlightDetailsType =
	(typeof SectionFlightDetailsType)[keyof typeof SectionFlightDetailsType];
