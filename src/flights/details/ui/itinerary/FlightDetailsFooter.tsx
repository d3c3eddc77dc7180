/*
 * Draws the bar below the flight details: a row of prices, a line about the passengers and, if a
 * booking callback is given, a button. The component holds no state and passes dollar amounts on
 * as they are, leaving the currency to PriceWithCurrencyText. Safe area padding is asked for at
 * the bottom edge alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSwitch } from '@/contexts/useSwitch';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space, Typography } from '@/ui/theme/theme';

interface Props {
	/** Whole US dollars, like the saving. */
	totalPriceInDollars: number;
	/** Shows the price before it, struck through. */
	savingInDollars?: number;
	passengers: PassengerCounts;
	/** Absent if departure and return are booked separately. */
	onBook?: () => void;
}

/** The price of the whole itinerary. */
export function FlightDetailsFooter({
	totalPriceInDollars,
	savingInDollars,
	passengers,
	onBook,
}: Props) {
	const hasInfants = useSwitch('isInfantsSupportEnabled');
	// The double negation turns a saving of 0 or undefined into false. A bare 0 would be rendered
	// outside a Text, which React Native does not allow.
	const crossed = !!savingInDollars && (
		<PriceWithCurrencyText
			aria-hidden
			options={{ saving: savingInDollars }}
			price={totalPriceInDollars}
			style={styles.crossed}
		/>
	);
	// With a saving, the row holds the crossed price, the total and a transparent copy of the
	// crossed price. Both sides of the total are then equally wide, so centring the row centres
	// the total. Both copies are the same element, so aria-hidden applies to each.
	return (
		<SafeAreaView edges={['bottom']} style={styles.footer}>
			<View style={styles.prices}>
				{crossed}
				<PriceWithCurrencyText price={totalPriceInDollars} style={styles.total} />
				{/* An invisible copy that keeps the total centred. */}
				{crossed && <View style={styles.counterweight}>{crossed}</View>}
			</View>
			<Text numberOfLines={1} style={styles.passengers}>
				{Passengers.getDescription(passengers, hasInfants, ' | ')}
			</Text>
			{onBook && (
				<Button
					onPress={onBook}
					style={[ButtonShape.big, styles.button]}
					text={LocalizedStrings.flights.bookNow}
				/>
			)}
		</SafeAreaView>
	);
}

/** The same in both themes. */
const styles = StyleSheet.create({
	footer: {
		backgroundColor: Colors.marine,
		paddingHorizontal: Space.l,
		paddingVertical: Space.m,
	},
	prices: {
		alignItems: 'baseline',
		flexDirection: 'row',
		gap: Space.s,
		justifyContent: 'center',
	},
	total: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 26, lineHeight: 32 },
	crossed: { ...Typography.body2, color: Colors.white, textDecorationLine: 'line-through' },
	counterweight: { opacity: 0 },
	passengers: { ...Typography.body2, color: Colors.white, opacity: 0.85, textAlign: 'center' },
	button: { alignSelf: 'center', marginTop: Space.m, maxWidth: 660, width: '100%' },
});
