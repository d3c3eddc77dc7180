import type { StyleProp, TextStyle } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';

/** In the user's currency. */
const highestWithCents = 1000;

interface Props {
	/** US dollars. */
	amount: number;
	style?: StyleProp<TextStyle>;
}

/** An amount in a narrow column, where high ones omit their cents. */
export function ListAmount({ amount, style }: Props) {
	const { currency_rate } = useUserCurrencyContext();
	const showCents = Math.abs(amount * currency_rate) <= highestWithCents;
	return <PriceWithCurrencyText options={{ showCents }} price={amount} style={style} />;
}
