/*
 * Shows an amount of credit in a tinted box, above a button that leads to the rewards. The button
 * opens the same screen for everyone; being signed in changes only its text.
 */
import { StyleSheet, View } from 'react-native';
import { useUserAuth } from '@/contexts/session';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/**
 * `title` and the formatted price are joined with nothing between them, so any space must be part
 * of the text itself.
 */
const texts = LocalizedStrings.hotel.booking.creditsEarned;

/** The travel credit earned by a booking. Travellers who aren't signed in can claim it. */
export function CreditsEarned({ credit }: { credit: number }) {
	// There is no check of the amount here: the confirmation screen renders this box only for a
	// credit above 0.
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const isSignedIn = useUserAuth().isLoggedIn;
	return (
		<View style={styles.box}>
			<PriceWithCurrencyText
				options={DefaultPriceTextOptionsWithCents}
				price={credit}
				style={styles.text}
				transformPrice={(price) => `${texts.title}${price}`}
			/>
			<Button
				onPress={() => navigation.navigate('InnerModal', { screen: 'Rewards' })}
				style={ButtonShape.normal}
				text={isSignedIn ? texts.view : texts.claim}
			/>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		box: {
			backgroundColor: colors.note,
			borderRadius: Radius.medium,
			gap: Space.m,
			padding: Space.m,
		},
		text: { ...Typography.body, color: colors.text, textAlign: 'center' },
	}),
);
