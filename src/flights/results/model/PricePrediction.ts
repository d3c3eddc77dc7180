import { listOf, numbersIn } from '@/core/backend/sentValues';
import { canBeTracked } from './priceAlert';
import { lowestPrice, type ResultsState, shownTrips } from './results/ResultsState';

/** The backend's price forecast for a search. */
export interface PricePrediction {
	/** Above 0: the price will rise, so buy now. */
	prediction?: number;
	/** Oldest first. */
	history: readonly PricePoint[];
}

export interface PricePoint {
	/** Unix time in seconds. */
	time: number;
	/** US cents. */
	price: number;
}

/** Leaves out points without a time or a price. */
export const readPricePoints = (sent: unknown): PricePoint[] =>
	listOf(sent).flatMap((point) => {
		const { time, price } = numbersIn(point);
		return time === undefined || price === undefined ? [] : [{ time, price }];
	});

export const isBuyAdvice = ({ prediction = 0 }: PricePrediction) => prediction > 0;

/** The request for a prediction; undefined until there are trips, and where there is no forecast. */
export function predictionRequest(state: ResultsState) {
	const { search, reply } = state;
	if (!reply || !canBeTracked(search)) return undefined;
	return {
		from: search.srcSuggestion._slug,
		to: search.dstSuggestion._slug,
		depart: search.departureDate,
		return: search.returnDate ?? '',
		cost: lowestPrice(shownTrips(state)),
	};
}
