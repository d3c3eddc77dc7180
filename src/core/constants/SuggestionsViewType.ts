/** The kind of a search. Stored in recent searches and carried in links. */
export const SuggestionsViewType = { HOTELS: 0, FLIGHTS: 1, CARS: 2 } as const;

export type SuggestionsViewType = (typeof SuggestionsViewType)[keyof typeof SuggestionsViewType];
