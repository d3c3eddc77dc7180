/** A code that takes something off the hotel rates. */
export interface Promotion {
	title: string;
	subtitle?: string;
	/** The last day it can be used, "YYYY-MM-DD". */
	date?: string;
	code: string;
	/** The user has it already: the app doesn't offer it again. */
	claimed?: boolean;
}
