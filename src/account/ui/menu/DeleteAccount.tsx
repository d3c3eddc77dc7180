/*
 * Shows a form that deletes the account once the user has typed a given sentence and confirmed an
 * alert. The button leads to `ask`, whose alert starts `deleteAccount`; that sends the request and
 * then leaves the session. Errors from either step end up in one place, where they are reported
 * and shown. The sentence the user types is localized, while the one sent to the backend is a
 * fixed constant, so the typed text itself never leaves the form.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { comparable } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { useBaseComponent } from '@/ui/screen/BaseComponentProvider';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { leaveSession } from '../../data/signin/leaveSession';
import { ShortForm } from '../FormFrame';

const { alerts, profile } = LocalizedStrings;
const { deleteAccount: texts } = profile;

/** The backend expects this English text in every language of the app. */
const confirmation = 'delete my account';

/** Shown in full above the field, because a caption could cut it off. */
const instruction = texts.verifyMessage(texts.confirmationSentence);

/**
 * Without a result this records the tap on the button; with one, it records how the request ended.
 */
const recordDeletion = (result?: string) =>
	AnalyticsHelper.addTapButtonEvent('delete', 'DeleteAccount', undefined, result);

async function requestDeletion() {
	const reply = await Router.requestJSON('DELETE_ACCOUNT', { confirmation });
	// Recorded before `acceptReply`, so that a refused reply is counted even if that call throws.
	// If the request itself rejects, there is no reply and no result is recorded.
	recordDeletion(reply.success ? 'ok' : 'fail');
	acceptReply(reply, { mustConfirm: true });
}

/** Deletes the user's account after they have typed a confirmation. */
export function DeleteAccount() {
	const styles = getStyles(useTheme());
	const showOutcome = useShowOutcome();
	const { isLoading, startLoading, stopLoading } = useBaseComponent();
	const [typed, setTyped] = useState('');
	// The deletion signs out, which closes this screen.
	useCloseOnSignOut();

	const deleteAccount = async () => {
		startLoading();
		try {
			await requestDeletion();
			// Reached only if the deletion was accepted. After a failure the user stays signed in
			// and can try again.
			await leaveSession();
		} catch (error) {
			AnalyticsHelper.handleError('RequestType.DELETE_ACCOUNT', error);
			const reason = Router.printableErrorMessage(error);
			showOutcome(() => AlertHelper.showInfo(alerts.error, reason));
		}
		// Runs after success and failure alike, since the catch block doesn't rethrow. Otherwise
		// the loading cover would stay over the form.
		stopLoading();
	};
	// Nothing is sent yet: the request starts only from the alert's confirming button.
	const ask = () => {
		recordDeletion();
		AlertHelper.showOkDestructiveCancel(alerts.warningTitle, texts.alertConfirm, {
			okButtonTitle: alerts.yes,
			okAction: deleteAccount,
			cancelButtonTitle: alerts.no,
		});
	};

	// Both sides of the button's check go through `comparable`, so the typed text and the sentence
	// are normalized in the same way before they are compared.
	return (
		<ShortForm cover={isLoading && <LoadingScreen />}>
			<Text style={styles.warning}>{texts.subtitle}</Text>
			<Text accessibilityRole="header" style={styles.title}>
				{texts.formTitle}
			</Text>
			<Text style={styles.instruction}>{instruction}</Text>
			<TarvolinTextInput
				accessibilityLabel={instruction}
				autoCapitalize="none"
				onChangeText={setTyped}
				value={typed}
			/>
			<View style={styles.space} />
			<Button
				disabled={comparable(typed) !== comparable(texts.confirmationSentence)}
				onPress={ask}
				style={ButtonShape.big}
				text={texts.sendButton}
			/>
		</ShortForm>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		warning: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		title: { ...Typography.heading, color: colors.text, marginVertical: Space.l },
		instruction: { ...Typography.label, color: colors.mutedText, marginBottom: Space.s },
		space: { flex: 1 },
	}),
);
