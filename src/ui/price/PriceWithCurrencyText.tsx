import type { ReactElement } from 'react';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice, type PriceFormatOptions } from '@/core/prices/convertPrice';
import { FittedText } from '../text/FittedText';
import type { FittedTextProps } from '../text/FittedTextProps';

type Props = Omit<FittedTextProps, 'children'> & {
	/** In US dollars, unless `currencyCode` and `currencyRate` are set. */
	price: number | string | null | undefined;
	options?: PriceTextOptions;
	/** Puts the price into a sentence, or renders it in another way. */
	transformPrice?: (price: string) => string | ReactElement;
	/** This and `currencyRate` replace the user's currency. */
	currencyCode?: string;
	currencyRate?: number;
};

type PriceTextOptions = PriceFormatOptions & {
	/** Shown for a price of exactly 0. */
	zeroSymbol?: string;
};

/** Renders a price in the user's currency. All prices in the app use it. */
export function PriceWithCurrencyText({
	price,
	options = {},
	transformPrice,
	// Shrink as far as needed: a price with its last digits cut off would look like another price.
	minimumFontScale = 0.3,
	currencyCode,
	currencyRate,
	...text
}: Props) {
	const currency = useUserCurrencyContext();
	const fitted = { ...text, minimumFontScale };
	if (price === 0 && options.zeroSymbol) {
		return <FittedText {...fitted}>{options.zeroSymbol}</FittedText>;
	}
	const written = convertPrice(
		price,
		options,
		currencyRate || currency.currency_rate,
		currencyCode || currency.currency_code,
	);
	const shown = transformPrice ? transformPrice(written) : written;
	return typeof shown === 'string' ? <FittedText {...fitted}>{shown}</FittedText> : shown;
}

export const DefaultPriceTextOptionsWithCents: PriceTextOptions = { showCents: true };
