/** The itinerary whose past prices are asked for. */
export type PriceHistoryQuery = {
	/** Airport codes of the way out, up to where the traveller ends it. */
	from: string;
	to: string;
	/** "YYYY-MM-DD", as `return`; that one is absent one way. */
	depart: string;
	return?: string;
	/** "AA100-BA5,BA6" */
	flights: string;
};
