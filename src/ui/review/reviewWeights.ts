/** What shows that a traveller gets on well with the app, and how much it counts. */
export const reviewWeights = {
	FLIGHT_SEARCH: 1,
	FLIGHT_DETAILS: 0.5,
	HOTEL_SEARCH: 1,
	HOTEL_DETAILS: 0.5,
	BOOKING: 5,
};

export type ReviewActionType = keyof typeof reviewWeights;
