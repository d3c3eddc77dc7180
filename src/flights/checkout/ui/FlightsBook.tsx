import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { Passengers } from '@/core/passengers/Passengers';
import { FlightDetailsBody } from '@/ui/flights/itinerary/FlightDetailsBody';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { FlightCheckoutRoutes } from '../routes';

interface Props {
	route: RouteProp<FlightCheckoutRoutes, 'FlightsBook'>;
}

/** Stands in for the checkout and shows what it would be given. */
export function FlightsBook({ route: { params } }: Props) {
	const styles = getStyles(useTheme());
	const { details, trip, tripReturn, showBookOtherFlightReminder } = params;
	const { chargeData, fareClass, airline } = details.misc;
	const passengers = new Passengers(
		chargeData.numAdults,
		chargeData.numChildren,
		chargeData.numInfantsLap,
		chargeData.numInfantsSeat,
	);
	return (
		<View style={styles.screen} testID="Placeholder.FlightsBook">
			<FlightDetailsBody
				fareClass={fareClass}
				headerComponent={
					<View style={styles.summary}>
						<PriceWithCurrencyText
							currencyCode={chargeData.currency.currency_code}
							currencyRate={1}
							price={chargeData.cost}
							style={styles.price}
						/>
						<Text style={styles.text}>
							{`${Passengers.getDescription(passengers)}, sold by ${airline.name}`}
						</Text>
						{showBookOtherFlightReminder && (
							<Text
								style={styles.text}
							>{`The ${showBookOtherFlightReminder} flight is extra.`}</Text>
						)}
						<Text style={styles.note}>Paying for it here is on its way.</Text>
					</View>
				}
				passengers={passengers}
				trip={tripReturn ?? trip}
			/>
		</View>
	);
}

const palette = {
	light: { background: Colors.white, text: Colors.marine, note: Colors.battleshipGrey },
	dark: {
		background: DarkColors.white,
		text: DarkColors.marine,
		note: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, ({ background, text, note }) =>
	StyleSheet.create({
		screen: { flex: 1 },
		summary: {
			alignItems: 'center',
			backgroundColor: background,
			gap: 6,
			marginBottom: 10,
			padding: 24,
		},
		price: { color: text, fontFamily: Fonts.bold, fontSize: 32 },
		text: { color: text, fontFamily: Fonts.medium, fontSize: 14, textAlign: 'center' },
		note: { color: note, fontFamily: Fonts.light, fontSize: 14, textAlign: 'center' },
	}),
);
