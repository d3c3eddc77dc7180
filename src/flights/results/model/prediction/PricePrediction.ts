/** What the backend makes of a search's price. */
export interface PricePrediction {
	/** Above 0: the price will rise, so buy now. */
	prediction?: number;
	/** Ascending in time. */
	history: readonly PricePoint[];
}

export interface PricePoint {
	/** Unix time in seconds. */
	time: number;
	/** US cents. */
	price: number;
}

export const isBuyAdvice = ({ prediction = 0 }: PricePrediction) => prediction > 0;
