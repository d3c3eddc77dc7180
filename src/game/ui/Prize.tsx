/*
 * Shows the prize through the general price text, with the amount, currency and a rate of 1 set
 * after the spread, so that passed props can't replace them.
 */
import type { ComponentProps } from 'react';
import { Constants } from '@/core/constants/Constants';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';

type Props = Omit<
	ComponentProps<typeof PriceWithCurrencyText>,
	'price' | 'currencyCode' | 'currencyRate'
>;

/** The winner's prize, always in US dollars. */
export const Prize = (text: Props) => (
	<PriceWithCurrencyText
		{...text}
		currencyCode="USD"
		currencyRate={1}
		price={Constants.TARVGUESSER_PRIZE}
	/>
);
