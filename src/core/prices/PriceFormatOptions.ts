export interface PriceFormatOptions {
	/** Exactly two decimals; whole units otherwise. */
	showCents?: boolean;
	hideCurrency?: boolean;
	/** "+" before an amount above 0. */
	showPlusSign?: boolean;
	/** For whole units; cents are always cut. */
	roundingType?: 'floor' | 'ceil' | 'round';
}
