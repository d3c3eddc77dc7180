/*
 * Offers a baggage service as two radio buttons, yes with a price and no without one, and links to
 * its terms. The component keeps no state: a press goes out through the callback, and the choice
 * shows once the parent passes it back. Prices come from the product and are formatted in its own
 * currency, per person and for all passengers together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { convertPrice, type PriceFormatOptions } from '@/core/prices/convertPrice';
import { roundToCents } from '@/core/prices/exact';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { RadioButton } from '@/ui/forms/RadioButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { BaggageProtectionProduct } from '../../model/protection';
import { CheckedLine } from './CheckedLine';

type Props = {
	product: BaggageProtectionProduct;
	/** The number of passengers with a seat. */
	passengers: number;
	/**
	 * Undefined until the traveller answers. Both options compare strictly with true or false, so
	 * neither is selected before that.
	 */
	isWanted?: boolean;
	/**
	 * Gets the name of the pressed radio button, which is true for the first option and false for
	 * the second.
	 */
	onAnswer: (isWanted: boolean) => void;
};

const { blueRibbon: texts, paymentInformation } = LocalizedStrings.flights.booking;

/** The offer of a service that searches for delayed bags. */
export function BaggageService({ product, passengers, isWanted, onAnswer }: Props) {
	const styles = getStyles(useTheme());
	// The rate is fixed at 1 and the currency is the product's, so an amount is shown as it was
	// quoted and isn't converted to the traveller's currency.
	const format = (amount: number, options?: PriceFormatOptions) =>
		convertPrice(amount, options, 1, product.CurrencyCode);
	const price = format(product.ProductPrice, { showCents: true });
	// Multiplying decimals can leave a tiny binary error, so the product is rounded to cents
	// before it is formatted. With a price of 5.99 and 2 passengers the total is 11.98.
	const total = format(roundToCents(product.ProductPrice * passengers), { showCents: true });
	return (
		<View style={styles.offer}>
			<Text accessibilityRole="header" style={styles.title}>
				{texts.title}
			</Text>
			<View accessibilityRole="radiogroup" style={styles.offer}>
				<View style={[styles.option, styles.recommended, isWanted === true && styles.chosen]}>
					<View style={styles.ribbon}>
						<Picture source={Images.flightsBook.recommendedRibbon} />
						<FittedText style={styles.ribbonText}>{paymentInformation.recommended}</FittedText>
					</View>
					<RadioButton
						isCompact
						isSelected={isWanted === true}
						label={texts.radioButton1Title(price, total)}
						name={true}
						onPress={onAnswer}
						style={styles.radio}
					/>
					<View style={styles.features}>
						<CheckedLine>{texts.radioButton1Feature1}</CheckedLine>
						<CheckedLine>{texts.radioButton1Feature2(format(product.BagCoverage))}</CheckedLine>
						<CheckedLine>{texts.radioButton1Feature3}</CheckedLine>
					</View>
				</View>
				<View style={[styles.option, isWanted === false && styles.chosen]}>
					<RadioButton
						isCompact
						isSelected={isWanted === false}
						label={texts.radioButton2Title}
						name={false}
						onPress={onAnswer}
						style={styles.radio}
					/>
				</View>
			</View>
			<Text style={styles.foot}>
				{`${texts.footer} `}
				<Text
					accessibilityRole="link"
					onPress={() => InAppBrowser.open(Constants.BAGGAGE_SERVICE_TERMS_URL)}
					style={styles.link}
				>
					{texts.terms}
				</Text>
			</Text>
		</View>
	);
}

/**
 * The order in the style arrays matters: "chosen" follows "recommended" and so replaces its
 * background. The ribbon's text lies over the picture by absolute position, so its offsets depend
 * on the shape of that picture.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		offer: { gap: Space.m },
		title: { ...Typography.heading, color: colors.text },
		option: {
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			overflow: 'hidden',
		},
		recommended: { backgroundColor: colors.note, paddingBottom: Space.m },
		chosen: { backgroundColor: colors.surface, borderColor: colors.action },
		radio: { backgroundColor: Colors.transparent },
		ribbon: { alignSelf: 'flex-end' },
		ribbonText: {
			...Typography.caption,
			color: Colors.white,
			left: 14,
			position: 'absolute',
			right: 5,
			textAlign: 'center',
			top: 5,
		},
		features: { gap: Space.s, paddingHorizontal: Space.m },
		foot: { ...Typography.label, color: colors.mutedText },
		link: { color: colors.accent, textDecorationLine: 'underline' },
	}),
);
