/*
 * Draws a voucher for hotels on top of a background picture, with the discount as a percentage and
 * the code in a dashed frame. Both values come from the reservation by way of the confirmation
 * screen. A tap on the code or on the hint below it puts the code on the clipboard, without any
 * visible state changing besides the pressed look.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { exact } from '@/core/prices/exact';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { clipboard } from '@/platform/links/clipboard';
import { Images } from '@/ui/images/Images';
import { behindContent, Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';

interface Props {
	/**
	 * Shown and copied as it is. The texts around it go through inCapitals, but the code doesn't,
	 * so what the user reads equals what is pasted later.
	 */
	code: string;
	/** A fraction, such as 0.1. */
	discount: number;
}

const texts = LocalizedStrings.flights.booking.confirmation.promo;

/** A discount for hotels, with a code that a tap copies. */
export function PromoCode({ code, discount }: Props) {
	const { promoCodeBackground, promoCodeHotelLabel, promoCodeRibbon } =
		Images.flightsBook.confirmation;
	// The fraction is multiplied before formatting, so 0.1 is shown as 10%. Floating point can
	// leave a tail, as 0.07 * 100 gives 7.000000000000001, which is why the product passes through
	// exact and not straight into the text.
	return (
		<View style={styles.card}>
			<Picture fit="cover" source={promoCodeBackground} style={styles.background} />
			<Picture source={promoCodeHotelLabel} />
			<View>
				<Picture source={promoCodeRibbon} />
				<FittedText style={styles.ribbon}>{inCapitals(texts.ribbonText)}</FittedText>
			</View>
			<Text style={styles.discount}>{`${exact(discount * 100, 1)}%`}</Text>
			<Text style={styles.text}>{inCapitals(texts.desc)}</Text>
			<Pressable
				accessibilityRole="button"
				onPress={() => clipboard.setText(code)}
				style={({ pressed }) => [styles.copy, pressed && styles.pressed]}
			>
				<Text style={styles.code}>{code}</Text>
				<Text style={styles.text}>{inCapitals(texts.tapToCopy)}</Text>
			</Pressable>
			<Highlighter
				highlightStyle={styles.bold}
				searchWords={[texts.disclaimerHighlight]}
				style={styles.disclaimer}
				textToHighlight={texts.disclaimer}
			/>
		</View>
	);
}

/**
 * The hidden overflow cuts the background picture to the rounded corners. The ribbon's text lies
 * over its picture by absolute position, so the picture alone sets the size of that block and a
 * longer translation has to fit between the side distances of 30.
 */
const styles = StyleSheet.create({
	card: {
		alignItems: 'center',
		borderRadius: Radius.large,
		gap: Space.m,
		overflow: 'hidden',
		padding: Space.xl,
	},
	background: behindContent,
	ribbon: {
		...Typography.heading,
		color: Colors.marine,
		left: 30,
		position: 'absolute',
		right: 30,
		textAlign: 'center',
		top: 7,
	},
	discount: { color: Colors.white, fontFamily: Fonts.black, fontSize: 72, lineHeight: 80 },
	text: { ...Typography.caption, color: Colors.white, textAlign: 'center' },
	copy: { alignItems: 'center', gap: Space.s },
	pressed: { opacity: 0.6 },
	code: {
		...Typography.title,
		borderColor: Colors.white,
		borderRadius: Radius.medium,
		borderStyle: 'dashed',
		borderWidth: 2,
		color: Colors.white,
		letterSpacing: 2,
		paddingHorizontal: Space.xl,
		paddingVertical: Space.m,
		textAlign: 'center',
	},
	disclaimer: { ...Typography.label, color: Colors.white, textAlign: 'center' },
	bold: { fontFamily: Fonts.bold },
});
