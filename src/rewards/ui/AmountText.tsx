import type { StyleProp, TextStyle } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { measureCurrencySize } from '@/core/prices/convertPrice';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';

interface Props {
	/** US dollars. */
	amount: number;
	fontSize: number;
	/** For long amounts. The highest ones also omit cents. */
	smallFontSize: number;
	style?: StyleProp<TextStyle>;
}

/** The amount in a tile, in the user's currency. */
export function AmountText({ amount, fontSize, smallFontSize, style }: Props) {
	const currency = useUserCurrencyContext();
	const { isBigNumber, isVeryBigNumber } = measureCurrencySize(amount, currency);
	return (
		<PriceWithCurrencyText
			options={{ showCents: !isVeryBigNumber }}
			price={amount}
			style={[style, { fontSize: isBigNumber ? smallFontSize : fontSize }]}
		/>
	);
}
