/*
 * Takes a code received by e-mail and sends it to activate or recover an account. The hook useCode
 * holds the code, the message and the loading state and runs the requests, while the component
 * draws them and decides how to close. Typing the last digit, pressing the button and opening the
 * link all lead to the same submit. An activation can also succeed without a code, when a change
 * of the sign-in state shows a logged-in user. Leaving with an account that isn't activated ends
 * its session.
 */
import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTopic } from '@/contexts/useTopic';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { EVENTS_ACTIVATION_CODE, EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { closeScreen, isScreenOpen } from '@/navigation/navigation';
import { keyboard } from '@/platform/screen/keyboard';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Highlighter } from '@/ui/text/Highlighter';
import { useReadOut } from '@/ui/text/LiveText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { resendCode, submitCode } from '../../data/signin/activation';
import { leaveSession } from '../../data/signin/leaveSession';
import type { AccountModalRoutes, ActivateAccountParams, ActivationPurpose } from '../../routes';
import { CodeField } from './CodeField';

const { activation, recovery } = LocalizedStrings;

/**
 * The keys are the possible values of viewType, which picks the header, the button text and the
 * notice about a new code.
 */
const texts = { activation, recovery };

/** Asks for the code from the e-mail, to activate or to recover an account. */
export function ActivateAccount({
	route: { key, params = {} },
}: {
	route: RouteProp<AccountModalRoutes, 'ActivateAccount'>;
}) {
	const { email = '', viewType = 'activation', onClose } = params;
	const styles = getStyles(useTheme());
	const field = useRef<TextInput>(null);
	// A caller that passes onClose receives the route key and takes over the closing; otherwise
	// the screen closes itself.
	const finish = () => (onClose ? onClose.value(key) : closeScreen(key));
	// An answer can arrive after the screen has closed, and both a request and the sign-in topic
	// can report success. Checking the key keeps finish from running for a screen that is gone.
	const { codeLength, code, message, isLoading, ...steps } = useCode(params, () => {
		if (isScreenOpen(key)) finish();
	});
	useReadOut(message?.text);
	const endSession = useEndOfSession(viewType);
	// The callback must stay the same between renders, since a new one would run the effect again
	// and pull the focus back to the field.
	useFocusEffect(useCallback(() => field.current?.focus(), []));

	return (
		<SafeAreaView style={styles.screen}>
			<AdjustedKeyboardAvoidingView hasNoHeaderAbove style={styles.screen}>
				<Pressable accessible={false} onPress={keyboard.dismiss} style={styles.content}>
					<Text accessibilityRole="header" style={styles.title}>
						{texts[viewType].header}
					</Text>
					<Text style={styles.subtitle}>{activation.subheader}</Text>
					<Pressable
						accessibilityRole="button"
						hitSlop={12}
						onPress={async () => {
							AnalyticsHelper.addTapButtonEvent('close', 'ActivateAccount');
							// End the session first: the code that runs after closing checks who is signed in.
							await endSession();
							finish();
						}}
					>
						<Highlighter
							highlightStyle={styles.link}
							searchWords={[activation.logout]}
							style={styles.subtitle}
							textToHighlight={`${email} ${activation.logout}`}
						/>
					</Pressable>
					<View style={styles.code}>
						<CodeField
							length={codeLength}
							onChange={steps.change}
							onFocus={steps.forgetMessage}
							ref={field}
							value={code}
						/>
						<View style={styles.messagePlace}>
							{message && (
								<Text
									accessibilityLiveRegion="polite"
									style={[styles.message, message.isError && styles.error]}
								>
									{message.text}
								</Text>
							)}
						</View>
					</View>
					<Button
						disabled={code.length !== codeLength}
						onPress={() => steps.submit(code)}
						style={[ButtonShape.big, styles.button]}
						text={texts[viewType].activate}
					/>
					<TextButton onPress={steps.resend} style={styles.resend} title={activation.resendCode} />
				</Pressable>
			</AdjustedKeyboardAvoidingView>
			{isLoading && <LoadingScreen spinnerColor={Colors.white} style={styles.loading} />}
		</SafeAreaView>
	);
}

type Message = { text: string; isError: boolean };

/** The state of the code field, and the requests for it. */
function useCode(
	{ email = '', viewType = 'activation', codeLength: firstLength }: ActivateAccountParams,
	onSuccess: () => void,
) {
	// Also the length to fall back to when a resent code comes without one.
	const usualLength = firstLength ?? Constants.DEFAULT_ACTIVATION_CODE_LENGTH;
	const [codeLength, setCodeLength] = useState(usualLength);
	const [code, setCode] = useState('');
	const [message, setMessage] = useState<Message>();
	const [isLoading, setLoading] = useState(false);

	// Frames both requests: it removes the old message, shows the spinner and turns a thrown Error
	// into a message. Since errors end here, callers can start an attempt without awaiting or
	// catching it.
	const attempt = async (work: () => Promise<void>) => {
		setMessage(undefined);
		setLoading(true);
		try {
			await work();
		} catch (error) {
			if (error instanceof Error) setMessage({ text: error.message, isError: true });
		}
		// The field is emptied after success and failure alike. Setting the state directly
		// matters, because change would also remove the message that was just set.
		setCode('');
		setLoading(false);
	};

	const submit = (entered: string) =>
		attempt(async () => {
			await submitCode(viewType, email, entered);
			// Reached only if submitCode doesn't throw, so a refusal has to arrive as an
			// exception.
			onSuccess();
		});

	const resend = () => {
		keyboard.dismiss();
		attempt(async () => {
			// If the answer gives 6, the field gets six cells. If it gives no length, the field
			// returns to the usual one, even after an earlier resend had changed it.
			setCodeLength((await resendCode(viewType, email)) ?? usualLength);
			setMessage({ text: inCapitals(texts[viewType].codeResent), isError: false });
		});
	};

	// Sent when the user taps the link in the e-mail.
	useTopic(EVENTS_ACTIVATION_CODE, ({ code: sent }) => {
		// The new state is visible only in the next render, so submit gets the code as an
		// argument.
		setCode(sent);
		submit(sent);
	});

	// If the link has activated the account on another device or in the browser, the app learns it
	// when the user returns.
	useTopic(EVENTS_AUTH_DID_CHANGE, () => {
		// The topic may also report a user who still isn't activated, hence the check. A recovery
		// doesn't end this way; it needs its code.
		if (viewType === 'activation' && User.isLoggedIn()) onSuccess();
	});

	return {
		codeLength,
		code,
		message,
		isLoading,
		submit,
		resend,
		forgetMessage: () => setMessage(undefined),
		change(entered: string) {
			setCode(entered);
			setMessage(undefined);
			// With a length of 6, the sixth digit sends the code without a press of the button.
			// CodeField cuts longer input and reports only changed values, so the same full code
			// isn't sent again by a repeated event.
			if (entered.length === codeLength) submit(entered);
		},
	};
}

/**
 * Signs out if the screen closes before the account is activated. A recovery without a signed-in
 * user has no session to end.
 */
function useEndOfSession(viewType: ActivationPurpose) {
	// An activation always concerns the user's own session, a recovery only if the stored flag
	// says so. An activated account or a missing session ID leaves nothing to end. The close
	// button calls this before the screen unmounts and the cleanup calls it again, so the
	// conditions are checked anew each time.
	const endSession = async () => {
		const isOwn = viewType === 'activation' || LocalDataStorage.getIsLoggedInWithTarvolin();
		if (isOwn && !User.isActivated() && User.getSessionID()) await leaveSession();
	};
	// The cleanup below is registered once; the effect event lets it use the viewType of the
	// latest render rather than the first.
	const onLeave = useEffectEvent(endSession);
	useEffect(
		() => () => {
			onLeave();
		},
		[],
	);
	return endSession;
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.plainPage, flex: 1 },
		content: {
			alignSelf: 'center',
			cursor: 'auto',
			flex: 1,
			maxWidth: 440,
			padding: Space.l,
			paddingTop: 60,
			width: '100%',
		},
		title: { ...Typography.title, color: colors.text, marginBottom: Space.s, textAlign: 'center' },
		subtitle: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 22,
			textAlign: 'center',
		},
		link: { color: colors.accent, fontFamily: Fonts.medium },
		code: { marginVertical: Space.xl },
		// Lets touches reach the cells, which a long message may overlap.
		messagePlace: {
			alignItems: 'center',
			minHeight: 24,
			justifyContent: 'flex-end',
			paddingTop: Space.xs,
			pointerEvents: 'none',
		},
		message: {
			...Typography.body,
			color: colors.success,
			fontFamily: Fonts.bold,
			textAlign: 'center',
		},
		error: { color: colors.danger },
		button: { alignSelf: 'stretch' },
		resend: { alignSelf: 'center', marginTop: Space.l },
		loading: { backgroundColor: Colors.black40 },
	}),
);
