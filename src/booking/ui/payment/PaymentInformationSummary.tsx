/*
 * Shows the payment as plain text without inputs: a single line for travel credit, otherwise the
 * holder, the end of the card number and the address.
 */
import { StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { cardHolder } from '../../model/cards';
import { type PaymentChoice, payerOf } from '../../model/payment';

const texts = LocalizedStrings.flights.booking.paymentInformation;

/** The chosen payment in a few lines. */
export function PaymentInformationSummary(payment: PaymentChoice) {
	const styles = getStyles(useTheme());
	// Comes first because a typed card is kept while credit is selected, and would otherwise be
	// listed.
	if (payment.affiliateMode) return <Text style={styles.line}>{texts.summaryAffiliate}</Text>;
	const { card, address } = payerOf(payment);
	// Either may still be empty, and its line is then left out. Of 4242424242424242, just 4242 is
	// shown.
	const { name, cardNumber } = card;
	return (
		<>
			{!!name && <Text style={styles.line}>{cardHolder(name)}</Text>}
			{!!cardNumber && <Text style={styles.line}>{texts.summaryCard(cardNumber.slice(-4))}</Text>}
			<Text style={styles.heading}>{texts.summaryAddress}</Text>
			<Text style={styles.line}>{address?.formatted_address.trim()}</Text>
		</>
	);
}

const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		line: { ...Typography.body2, color: text, marginBottom: Space.xs },
		heading: {
			...Typography.body,
			color: text,
			fontFamily: Fonts.bold,
			marginBottom: Space.xs,
			marginTop: Space.s,
		},
	}),
);
