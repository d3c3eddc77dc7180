import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { DefaultPriceTextOptionsWithCents, PriceWithCurrencyText } from './PriceWithCurrencyText';

interface Props {
	title: string;
	/** US dollars; the row shows no price without it. */
	price?: number;
	/** Shown instead of a price. */
	value?: string;
	/** Style of title and price. */
	look?: StyleProp<TextStyle>;
	/** Opens details about the charge. */
	onPress?: () => void;
}

/** One row in the price breakdown of a booking. */
export function ChargeRow({ title, price, value, look, onPress }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			<Text
				accessibilityRole={onPress && 'button'}
				onPress={onPress}
				style={[styles.text, styles.title, look, onPress && styles.link]}
			>
				{title}
			</Text>
			{value === undefined ? (
				<PriceWithCurrencyText
					options={DefaultPriceTextOptionsWithCents}
					price={price}
					style={[styles.text, styles.price, look]}
				/>
			) : (
				<Text style={[styles.text, styles.price, look]}>{value}</Text>
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { flexDirection: 'row', gap: Space.m },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		title: { flex: 3 },
		link: { color: colors.accent, textDecorationLine: 'underline' },
		price: { flex: 2, textAlign: 'right' },
	}),
);
