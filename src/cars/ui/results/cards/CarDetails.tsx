/*
 * Supplies the texts that both forms of the card share: the car's name with its facts, and the
 * price with its caption. They are separate components because each card puts them in different
 * places.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { OfferedCar } from '../../../model/CarOffer';
import { CarFacts } from '../../car/CarFacts';

interface Props {
	car: OfferedCar;
	testIDs: { name: string; passengers: string; transmission: string };
}

const texts = LocalizedStrings.cars.card;

export function CarDetails({ car, testIDs }: Props) {
	const styles = getStyles(useTheme());
	// A fragment, so that the name and the facts are direct children of the caller's box and its
	// `gap` falls between them. `CarFacts` picks its fields from the spread car by name; as they
	// are optional, a renamed one would just disappear.
	return (
		<>
			<View>
				<FittedText
					accessibilityRole="header"
					minimumFontScale={0.7}
					style={styles.name}
					testID={testIDs.name}
				>
					{car.name}
				</FittedText>
				<Text numberOfLines={1} style={styles.note}>
					{texts.orSimilar}
				</Text>
			</View>
			<CarFacts {...car} testIDs={testIDs} />
		</>
	);
}

/** The price of the whole rental, without cents. */
export function CarTotal({ total, testID }: { total: string; testID: string }) {
	const styles = getStyles(useTheme());
	// `parseInt` cuts and doesn't round: "249.99" becomes 249. The text must start with plain
	// digits, since "1,249" would become 1.
	return (
		<View style={styles.total}>
			<PriceWithCurrencyText
				price={Number.parseInt(total, 10)}
				style={styles.price}
				testID={testID}
			/>
			<Text numberOfLines={3} style={[styles.note, styles.right]}>
				{texts.totalPrice}
			</Text>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		name: { ...Typography.heading, color: colors.text, fontFamily: Fonts.bold },
		note: { ...Typography.label, color: colors.mutedText },
		total: { alignItems: 'flex-end' },
		price: { ...Typography.price, color: colors.text },
		right: { textAlign: 'right' },
	}),
);
