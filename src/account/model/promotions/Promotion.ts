/** A promo code that reduces hotel rates. */
export interface Promotion {
	title: string;
	subtitle?: string;
	/** The last day on which the code is valid, "YYYY-MM-DD". */
	date?: string;
	code: string;
	/** The user has already claimed the code, so the app doesn't offer it again. */
	claimed?: boolean;
}
