/*
 * Form that links an account by its typed name. The raw text stays in state while accountName
 * derives the name to check and send, so the field keeps showing what was typed. Submitting, by
 * button or by keyboard, waits for the mutation, then closes the screen; a failure leaves the form
 * open with its text and shows the reason in an alert.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useTikTokFallbackLinkUserAPI } from '../../data/creator/tikTokFallback';
import { accountName } from '../../model/accountName';

const { alerts, flights } = LocalizedStrings;
const { fallback: texts } = flights.booking.confirmation.tiktok;

const MAX_LENGTH = 25;

/** Asks for the name of a TikTok account. */
export function UsernameForm({ initialName = '' }: { initialName?: string }) {
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	const { mutateAsync: link, isPending } = useTikTokFallbackLinkUserAPI();
	const [typed, setTyped] = useState(initialName);
	const username = accountName(typed);
	// Judges the result of accountName and not the raw text, so input that it reduces to nothing
	// cannot be sent.
	const isValid = username.length >= 1 && username.length <= MAX_LENGTH;

	const submit = async () => {
		// The keyboard's send key does not go through the button and its disabled state, and the
		// button itself stays enabled while a request runs. This guard covers both, and so
		// prevents an empty name or a second request.
		if (!isValid || isPending) return;
		try {
			await link({ username });
			// Reached just when link has resolved, as a rejection jumps to the catch block.
			close();
		} catch (error) {
			const reason = Router.printableErrorMessage(error);
			showOutcome(() => AlertHelper.showInfo(alerts.warningTitle, `\n${reason}`));
		}
	};
	return (
		<>
			<View style={styles.fields}>
				<Text accessibilityRole="header" style={styles.heading}>
					{texts.linkAccount}
				</Text>
				<TarvolinTextInput
					accessibilityLabel={texts.usernamePlaceholder}
					autoCapitalize="none"
					enablesReturnKeyAutomatically
					maxLength={MAX_LENGTH}
					onChangeText={setTyped}
					onSubmitEditing={submit}
					placeholder={texts.usernamePlaceholder}
					returnKeyType="send"
					value={typed}
				/>
			</View>
			<Button
				disabled={!isValid}
				onPress={submit}
				style={ButtonShape.big}
				text={texts.proceedButton}
			>
				{isPending && <Spinner color={Colors.white} size={36} />}
			</Button>
		</>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		fields: { gap: Space.l, paddingTop: Space.l },
		heading: { ...Typography.title, color: colors.text, textAlign: 'center' },
	}),
);
