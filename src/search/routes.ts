/** Routes that every tab stack holds, so that a search opens above whichever tab it began in. */
export type SearchRoutes = {
	Search: { viewType?: number; src?: string; dst?: string } | undefined;
};

/** Small screens of the inner modal stack. */
export type SearchModalRoutes = {
	DatePicker: undefined;
	LocationSuggestions: undefined;
	HomeAirport: undefined;
};
