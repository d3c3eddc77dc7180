/** Departure and, for round trips, return; then the price in US cents, null when nothing is known. */
export type FlexEntry = [dates: string[], prices: (number | null)[]];

export type FlexReply = {
	/** Both dates moved together. */
	depart?: FlexEntry[];
	/** The same departure with other returns. */
	return?: FlexEntry[];
};
