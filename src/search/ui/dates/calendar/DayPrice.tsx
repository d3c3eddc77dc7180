/*
 * Shows one day's price from the shared price store, converted with the user's currency rate.
 */
import { Text } from 'react-native';
import { useStore } from 'zustand';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import { exact } from '@/core/prices/exact';
import type { DayProps } from './DayProps';

/** Whole units of the user's currency, without its sign: there is no room for one. */
export function DayPrice({
	day,
	calendar: { prices },
	isChosen,
	styles,
}: DayProps & { isChosen: boolean }) {
	// Picking single values keeps the text from redrawing when another day's price arrives.
	const price = useStore(prices.store, (state) => state.prices[day]?.price);
	const isLow = useStore(prices.store, (state) => state.prices[day]?.isLow);
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// A day without a price gets an empty text. Otherwise the amount is rounded down, so 59.88
	// reads 59.
	return (
		<Text
			aria-label={convertPrice(price, {}, currency_rate, currency_code) || undefined}
			maxFontSizeMultiplier={1.2}
			style={[styles.price, isLow && styles.lowPrice, isChosen && styles.chosenText]}
		>
			{price === undefined ? '' : Math.floor(exact(price * currency_rate))}
		</Text>
	);
}
