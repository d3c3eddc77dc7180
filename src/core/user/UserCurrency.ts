export type UserCurrency = {
	/** ISO 4217. */
	currency_code: string;
	/** Units of the currency for one US dollar. */
	currency_rate: number;
};
