import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Config } from '@/core/config/Config';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

interface Props {
	/** Whole US dollars, as the other. */
	totalPriceInDollars: number;
	crossedPriceInDollars?: number;
	passengers: PassengerCounts;
	/** Absent where the two ways are booked one by one. */
	onBook?: () => void;
}

/** What the whole itinerary costs. */
export function FlightDetailsFooter({
	totalPriceInDollars,
	crossedPriceInDollars,
	passengers,
	onBook,
}: Props) {
	const crossed = !!crossedPriceInDollars && (
		<PriceWithCurrencyText price={crossedPriceInDollars} style={styles.crossed} />
	);
	return (
		<SafeAreaView edges={['bottom']} style={styles.footer}>
			<View style={styles.prices}>
				{crossed}
				<PriceWithCurrencyText price={totalPriceInDollars} style={styles.total} />
				{/* Keeps the total in the middle. */}
				{crossed && (
					<View
						accessibilityElementsHidden
						aria-hidden
						importantForAccessibility="no-hide-descendants"
						style={styles.counterweight}
					>
						{crossed}
					</View>
				)}
			</View>
			<Text numberOfLines={1} style={styles.passengers}>
				{Passengers.getDescription(
					passengers,
					Config.getBooleanValue('isInfantsSupportEnabled'),
					' | ',
				)}
			</Text>
			{onBook && (
				<Button onPress={onBook} style={styles.button} text={LocalizedStrings.flights.bookNow} />
			)}
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({
	footer: { backgroundColor: Colors.marine, paddingHorizontal: 16, paddingVertical: 14 },
	prices: { alignItems: 'baseline', flexDirection: 'row', gap: 10, justifyContent: 'center' },
	total: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 26, lineHeight: 32 },
	crossed: {
		color: Colors.white,
		fontFamily: Fonts.light,
		fontSize: 14,
		textDecorationLine: 'line-through',
	},
	counterweight: { opacity: 0 },
	passengers: {
		color: Colors.white,
		fontFamily: Fonts.light,
		fontSize: 13,
		lineHeight: 18,
		opacity: 0.85,
		textAlign: 'center',
	},
	button: {
		alignSelf: 'center',
		borderRadius: 8,
		marginTop: 12,
		maxWidth: 668,
		minHeight: 48,
		width: '100%',
	},
});
