import type { StyleProp, TextStyle } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { measureCurrencySize } from '@/core/prices/convertPrice';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';

interface Props {
	/** US dollars. */
	amount: number;
	fontSize: number;
	/** For amounts that would hardly fit. The highest do without cents, too. */
	smallFontSize: number;
	style?: StyleProp<TextStyle>;
}

/** An amount that has a tile to itself. */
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
