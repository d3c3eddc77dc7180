/*
 * Lets the user enter or correct an address, obtains a captcha token and hands both to the caller
 * through the onConfirm parameter. The popup doesn't close after this hand-over: its close
 * function travels along with the values, so the receiver decides when it goes and can leave it
 * open if sending fails.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { emailValidator } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { AccountModalRoutes } from '../../routes';
import { confirmCaptcha } from '../captcha/confirmCaptcha';

const { confirmation } = LocalizedStrings.flights;
const { emailAddress } = LocalizedStrings.auth;

/** Asks where to send the confirmation of a booking. The caller sends it and closes the popup. */
export function EmailInputPopup({
	route: { params },
}: {
	route: RouteProp<AccountModalRoutes, 'EmailInputPopup'>;
}) {
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	// The parameter is just the starting value; a later change of it wouldn't replace what the
	// user has typed.
	const [email, setEmail] = useState(params.initialEmail ?? '');
	useCloseOnSignOut();
	// Serves the button and the error mark. They differ for an empty field, which disables the
	// button but isn't marked as an error.
	const isValid = emailValidator(email, false);
	const send = async () => {
		const captchaToken = await confirmCaptcha();
		// Without a token nothing is handed over. The popup stays open with the address in place,
		// and another press asks for the captcha again.
		if (captchaToken !== undefined) params.onConfirm.value({ email, captchaToken, close });
	};
	return (
		<ScrollView
			contentContainerStyle={styles.content}
			keyboardShouldPersistTaps="handled"
			style={styles.screen}
		>
			<Text accessibilityRole="header" style={styles.title}>
				{confirmation.resendTitle}
			</Text>
			<Text style={styles.text}>{confirmation.resendDescription}</Text>
			<TarvolinTextInput
				accessibilityLabel={emailAddress}
				autoCapitalize="none"
				autoComplete="email"
				clearButtonMode="while-editing"
				isError={email !== '' && !isValid}
				keyboardType="email-address"
				onChangeText={setEmail}
				placeholder={emailAddress}
				value={email}
			/>
			<Button
				disabled={!isValid}
				onPress={send}
				style={[ButtonShape.big, styles.button]}
				text={confirmation.send}
			/>
		</ScrollView>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface },
		content: { alignSelf: 'center', maxWidth: 440, padding: Space.l, width: '100%' },
		title: { ...Typography.title, color: colors.text, textAlign: 'center' },
		text: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 20,
			marginBottom: Space.l,
			marginTop: Space.s,
			textAlign: 'center',
		},
		button: { marginTop: Space.l },
	}),
);
