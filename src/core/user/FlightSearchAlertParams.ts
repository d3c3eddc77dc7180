/** A price alert as the backend takes it when it is made or changed. */
export type FlightSearchAlertParams = {
	id?: number;
	enabled?: boolean;
	src: string;
	dst: string;
	/** "YYYY-MM-DD", as `return`. */
	depart: string;
	return?: string;
	/** US cents. */
	price: number;
	currency: string;
	currencyPrice: number;
	/** JSON text of the flight filters; absent when none is set. */
	filters?: string;
};
