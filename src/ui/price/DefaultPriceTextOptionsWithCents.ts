/*
 * Price options that write the cents, shared as one constant.
 */
import type { PriceTextOptions } from './PriceWithCurrencyText';

export const DefaultPriceTextOptionsWithCents: PriceTextOptions = { showCents: true };
