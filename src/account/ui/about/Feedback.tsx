/*
 * Lets the user write a message with a reply address and sends both to the backend. The two texts
 * live in local state, and the button stays disabled until the address passes the validator and
 * the message isn't empty. While sending, the loading state from `useBaseComponent` puts a cover
 * over the form. Success closes the screen and shows a confirmation, whereas failure shows an
 * error and keeps the form with its texts for another try.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { emailValidator } from '@/core/text/validators';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { useBaseComponent } from '@/ui/screen/BaseComponentProvider';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Space, useTheme } from '@/ui/theme/theme';
import { sendFeedback } from '../../data/menu/sendFeedback';
import type { AccountModalRoutes } from '../../routes';
import { ShortForm } from '../FormFrame';

const { alerts, feedback } = LocalizedStrings;
const { input: ids } = TestIDGenerator.Account.Feedback;

/** A form for messages to the app's support. */
export function Feedback({
	route: { params },
}: {
	route: RouteProp<AccountModalRoutes, 'Feedback'>;
}) {
	const theme = useTheme();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	const { isLoading, startLoading, stopLoading } = useBaseComponent();
	// Lets the "next" key of the address field move the focus to the message.
	const messageField = useRef<TextInput>(null);
	// Passed as a function, so the saved address is read for the first render only and later
	// typing isn't replaced by it. Without preferences the field starts empty.
	const [email, setEmail] = useState(() => User.getPreferences()?.email ?? '');
	const [message, setMessage] = useState('');
	useCloseOnSignOut();

	const send = async () => {
		AnalyticsHelper.addTapButtonEvent('send', 'Feedback');
		// A second event tells where the form was opened from: the source "menu" gives
		// "send_menu". The general event above is counted either way.
		if (params?.source) AnalyticsHelper.addTapButtonEvent(`send_${params.source}`, 'Feedback');
		startLoading();
		const isSent = await sendFeedback(email, message);
		// Ends the loading state before either outcome is shown, so the cover doesn't remain over
		// a form that is kept after a failure.
		stopLoading();
		if (isSent) {
			// The alert is handed over as a function, which leaves the moment of showing it to
			// `showOutcome`, while `close` is called right after.
			showOutcome(() =>
				AlertHelper.showInfo(
					feedback.messageSentConfirmationTitle,
					feedback.messageSentConfirmation,
				),
			);
			close();
		} else {
			showOutcome(() => AlertHelper.showInfo(alerts.error, alerts.tryAgainMessage));
		}
	};

	// The address field doesn't blur on submit, so the keyboard stays open while the focus moves
	// on. The button calls the validator with an extra `false`, unlike the field's error mark, so
	// the two checks aren't interchangeable.
	return (
		<ShortForm
			cover={
				isLoading && (
					<LoadingScreen
						spinnerColor={theme === 'dark' ? Colors.white : Colors.skyBlue}
						title={feedback.messageSending}
					/>
				)
			}
		>
			<CaptionedContainer caption={feedback.emailTextFieldLabel}>
				<TarvolinTextInput
					autoCapitalize="none"
					autoComplete="email"
					blurOnSubmit={false}
					isError={!emailValidator(email)}
					keyboardType="email-address"
					onChangeText={setEmail}
					onSubmitEditing={() => messageField.current?.focus()}
					returnKeyType="next"
					testID={ids.email}
					value={email}
				/>
			</CaptionedContainer>
			<CaptionedContainer caption={feedback.contentTextFieldLabel} style={styles.message}>
				<TarvolinTextInput
					containerStyle={styles.messageField}
					multiline
					onChangeText={setMessage}
					ref={messageField}
					style={styles.messageText}
					testID={ids.message}
					value={message}
				/>
			</CaptionedContainer>
			<Button
				disablePressAnimation
				disabled={!emailValidator(email, false) || message === ''}
				onPress={send}
				style={ButtonShape.big}
				text={feedback.sendButtonTitle}
			/>
		</ShortForm>
	);
}

/**
 * Both the captioned container and the field inside it must grow, or the message wouldn't fill the
 * space above the button. `textAlignVertical` starts the text at the top on Android, which would
 * otherwise centre it in the tall field.
 */
const styles = StyleSheet.create({
	message: { flex: 1 },
	messageField: { flex: 1 },
	messageText: { paddingVertical: Space.m, textAlignVertical: 'top' },
});
