/*
 * Draws a badge's label in small bold type and adds the saving, formatted as a price, when there
 * is one and a way to describe it.
 */
import { StyleSheet } from 'react-native';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts } from '@/ui/theme/theme';

interface Props {
	text: string;
	color: string;
	/** Whole US dollars. */
	saving?: number;
	describeSaving?: (saving: string) => string;
}

export function BadgeText({ text, color, saving, describeSaving }: Props) {
	const style = [styles.text, { color }];
	// Only undefined counts as no saving: a 0 is still passed on as a price.
	if (saving === undefined || !describeSaving) return <FittedText style={style}>{text}</FittedText>;
	return (
		<PriceWithCurrencyText
			price={saving}
			style={style}
			transformPrice={(price) => `${text} ${describeSaving(price)}`}
		/>
	);
}

const styles = StyleSheet.create({
	text: { fontFamily: Fonts.bold, fontSize: 10, lineHeight: 13 },
});
