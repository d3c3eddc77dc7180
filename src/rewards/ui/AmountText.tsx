import type { StyleProp, TextStyle } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice, measureCurrencySize } from '@/core/prices/convertPrice';
import { FittedText } from '@/ui/text/FittedText';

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
	const showCents = !isVeryBigNumber;
	return (
		<FittedText style={[style, { fontSize: isBigNumber ? smallFontSize : fontSize }]}>
			{convertPrice(amount, { showCents }, currency.currency_rate, currency.currency_code)}
		</FittedText>
	);
}
