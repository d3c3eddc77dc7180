/** The cabins, by the names that the backend knows them by. */
export const FareClass = {
	BASIC_ECONOMY: 'basic-economy',
	ECONOMY: 'economy',
	ECONOMY_PLUS: 'premium',
	BUSINESS: 'business',
	FIRST: 'first',
} as const;

export type FareClass = (typeof FareClass)[keyof typeof FareClass];

export const FareClassDefaultForSearch: FareClass = FareClass.ECONOMY;
export const FareClassDefaultForBooking: FareClass = FareClass.BASIC_ECONOMY;
