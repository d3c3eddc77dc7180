/*
 * Switches between a landing view, with a banner and provider buttons, and a form for e-mail and
 * password. The mode chooses the content, and an animated number follows it to shrink and fade the
 * banner while the background of the form fades in. The typed values live here and reach the form
 * as props. Requests and their loading state come from useSignIn, and a loading screen covers
 * everything while one runs.
 */
import { useState } from 'react';
import {
	Animated,
	Pressable,
	ScrollView,
	StyleSheet,
	Text,
	useWindowDimensions,
	View,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { EmailForm } from './EmailForm';
import { ProviderButtons } from './ProviderButtons';
import { bannerHeight, SignInBanner } from './SignInBanner';
import { useSignIn } from './useSignIn';
import { useSignInMode } from './useSignInMode';

const { auth } = LocalizedStrings;

/** Signs in or registers, with another service or with an e-mail address. */
export function SignIn() {
	const styles = getStyles(useTheme());
	const window = useWindowDimensions();
	const [mode, changeMode] = useSignInMode();
	// Both 'signup' and 'email' show the form; they differ in its texts and in the request it
	// sends.
	const isForm = mode !== 'landing';
	/** From the banner (0) to the form (1). */
	const progress = useAnimatedNumber(isForm ? 1 : 0, { duration: 300, useNativeDriver: false });
	// The form is unmounted on the landing view, so values kept inside it would be lost there.
	// Held here, an address typed while registering is still present after a switch to signing in,
	// and a password reset can use it.
	const [values, setValues] = useState({ email: '', password: '' });
	const signIn = useSignIn();

	// Ties a value to the progress: between(300, 100) gives 250 when the progress is 0.25. One of
	// these values is a height, which the native driver can't animate, so the progress has to run
	// in JavaScript.
	const between = (onLanding: number, onForm: number) =>
		progress.interpolate({ inputRange: [0, 1], outputRange: [onLanding, onForm] });

	// The coloured layer comes first so that it lies behind the content. The banner stays mounted
	// when the form is open, so it can grow back, and is hidden from screen readers meanwhile. The
	// link at the bottom leads from 'email' to 'signup' and from the other two modes to 'email',
	// whereas the e-mail button of the landing view opens 'signup'.
	return (
		<AdjustedKeyboardAvoidingView hasNoHeaderAbove style={styles.screen}>
			<Animated.View style={[StyleSheet.absoluteFill, styles.form, { opacity: progress }]} />
			<ScrollView
				contentContainerStyle={[styles.content, { paddingBottom: useBottomInset() }]}
				keyboardShouldPersistTaps="handled"
			>
				<Animated.View
					aria-hidden={isForm}
					style={{
						height: between(bannerHeight(window.height), DeviceProfile.navigationBar.height),
						opacity: between(1, 0),
						// Otherwise the texts below move over the picture.
						overflow: 'hidden',
					}}
				>
					<SignInBanner windowHeight={window.height} />
				</Animated.View>
				<View style={styles.column}>
					<Text accessibilityRole="header" style={styles.title}>
						{auth.header1}
					</Text>
					<Text style={styles.subtitle}>{auth.header2}</Text>
					{isForm ? (
						<EmailForm
							{...values}
							isNew={mode === 'signup'}
							onChange={(change) => setValues((before) => ({ ...before, ...change }))}
							onForgotPassword={() => signIn.resetPassword(values.email)}
							onSubmit={() =>
								mode === 'signup'
									? signIn.registerWithEmail(values)
									: signIn.signInWithEmail(values)
							}
						/>
					) : (
						<ProviderButtons
							onEmail={() => changeMode('signup')}
							onProvider={(provider) => signIn.signInWith(provider)}
						/>
					)}
					<Pressable
						accessibilityRole="button"
						hitSlop={12}
						onPress={() => changeMode(mode === 'email' ? 'signup' : 'email')}
						style={styles.otherWay}
					>
						<Highlighter
							highlightStyle={styles.highlight}
							searchWords={[auth.signIn, auth.register]}
							style={styles.otherWayText}
							textToHighlight={
								mode === 'email' ? auth.dontHaveAnAccount : auth.alreadyHaveAnAccount
							}
						/>
					</Pressable>
				</View>
			</ScrollView>
			{signIn.isLoading && <LoadingScreen spinnerColor={Colors.white} style={styles.loading} />}
		</AdjustedKeyboardAvoidingView>
	);
}

/**
 * The colour of screen shows on the landing view; that of form lies over it and covers it fully
 * once the progress reaches 1.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		form: { backgroundColor: colors.plainPage },
		content: { flexGrow: 1 },
		column: {
			alignSelf: 'center',
			maxWidth: 440,
			paddingBottom: Space.l,
			paddingHorizontal: Space.l,
			paddingTop: Space.l,
			width: '100%',
		},
		title: { ...Typography.title, color: colors.text, textAlign: 'center' },
		subtitle: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 20,
			marginBottom: Space.l,
			marginTop: Space.s,
			textAlign: 'center',
		},
		otherWay: { alignSelf: 'center', marginTop: Space.l },
		otherWayText: { ...Typography.body2, color: colors.mutedText, textAlign: 'center' },
		highlight: { color: colors.accent, fontFamily: Fonts.medium },
		loading: { backgroundColor: Colors.black40 },
	}),
);
