import type { ReactElement } from 'react';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice, type PriceFormatOptions } from '@/core/prices/convertPrice';
import { FittedText } from '../text/FittedText';
import type { FittedTextProps } from '../text/FittedTextProps';

type Props = Omit<FittedTextProps, 'children'> & {
	/** In US dollars, unless a currency at its own rate applies. */
	price: number | string | null | undefined;
	options?: PriceTextOptions;
	/** Puts the price into a sentence, or draws it in another way. */
	transformPrice?: (price: string) => string | ReactElement;
	/** Both in place of those of the nearest currency context. */
	currencyCode?: string;
	currencyRate?: number;
};

type PriceTextOptions = PriceFormatOptions & {
	/** Stands for a price of exactly 0. */
	zeroSymbol?: string;
};

/** Every price that the app shows. */
export function PriceWithCurrencyText({
	price,
	options = {},
	transformPrice,
	// As small as it has to be: without its last digits an amount reads as another one.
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
