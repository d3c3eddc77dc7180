/*
 * Renders the book button of a checkout with the notes that belong to its price. Travel credit
 * takes precedence over paying later, and it removes the price and both notes. `FadingButton` is
 * the shared base, which the steps' continue button uses too.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	/** The charged amount, before conversion with `currencyRate`. */
	price: number;
	/**
	 * 1 means that the price is shown unconverted.
	 */
	currencyRate: number;
	currencyCode: string;
	/** Pays with travel credit. */
	affiliateMode?: boolean;
	isPayLater?: boolean;
	/** Says that the price includes the service fee. */
	showServiceFeeNotice?: boolean;
	disabled?: boolean;
	onPress: () => void;
};

const { button, currencyNote, tarvolinBenefitsNote } = LocalizedStrings.flights.booking;

/** The book button with the price. */
export function BookButton({
	price,
	currencyRate,
	currencyCode,
	affiliateMode = false,
	isPayLater = false,
	showServiceFeeNotice = false,
	disabled = false,
	onPress,
}: Props) {
	const styles = getStyles(useTheme());
	// Controls both the asterisk on the button and the note it refers to, so neither appears
	// alone.
	const hasNote = showServiceFeeNotice && !affiliateMode;
	// The note is for a label with a converted price: a rate of 0.9 shows it, but not with travel
	// credit or paying later, whose labels have no price.
	const isConverted = currencyRate !== 1 && !affiliateMode && !isPayLater;
	// The order matters: with both flags set, the label is the one for credits.
	const label = () => {
		if (affiliateMode) return button.bookCredits;
		if (isPayLater) return button.bookPayLater;
		return button.book(convertPrice(price, { showCents: true }, currencyRate, currencyCode));
	};
	// Without notes, a spacer of fixed height keeps the distance below the button.
	return (
		<View>
			<FadingButton
				disabled={disabled}
				onPress={onPress}
				style={[styles.button, affiliateMode && styles.credit]}
				text={hasNote ? `${label()}*` : label()}
			/>
			{hasNote || isConverted ? (
				<View style={styles.notes}>
					{hasNote && <Text style={styles.note}>{tarvolinBenefitsNote}</Text>}
					{isConverted && <CurrencyNote currency="USD" />}
				</View>
			) : (
				<View style={styles.spacer} />
			)}
		</View>
	);
}

/** Says in which currency the card is charged. */
export function CurrencyNote({ currency }: { currency: string }) {
	return <Text style={getStyles(useTheme()).note}>{currencyNote(currency)}</Text>;
}

/** A main button that keeps its colour when disabled, but fades. */
export function FadingButton({ disabled, style, ...button }: ComponentProps<typeof Button>) {
	// The caller's style comes after the fill, so `credit` can replace its colour. The fade comes
	// last and applies to either colour.
	const styles = getStyles(useTheme());
	return (
		<Button
			{...button}
			disabled={disabled}
			style={[styles.filled, style, disabled && styles.faded]}
			textStyle={styles.label}
		/>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		button: { borderRadius: Radius.medium, height: 40 },
		filled: { backgroundColor: colors.action },
		credit: { backgroundColor: Colors.dezivuvidUvavi },
		faded: { opacity: 0.5 },
		label: { color: colors.textOnColor, fontFamily: Fonts.bold, fontSize: 14 },
		notes: { gap: Space.xs, marginVertical: Space.s },
		note: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
		spacer: { height: 20 },
	}),
);
