export type FlexChartPoint = {
	departureDate: string;
	returnDate: string | null;
	/** Whole US dollars. */
	price: number;
};

/** While a return is being chosen, points stand for returns. */
export const keyDate = ({ departureDate, returnDate }: FlexChartPoint, useReturns: boolean) =>
	useReturns ? returnDate : departureDate;
