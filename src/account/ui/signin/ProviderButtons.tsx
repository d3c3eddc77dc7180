/*
 * Shows a button for each service that is currently offered, followed by one for e-mail, which
 * doesn't depend on any condition. A fixed list gives the order and the titles, and a table
 * computed on each render filters it. Nobody is signed in here: a press is passed to the parent,
 * which starts the sign-in or opens the form.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isDemo } from '@/platform/services/isDemo';
import { ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { isLoginWithAppleSupported, type Provider } from '../../data/signin/providers';

const { auth } = LocalizedStrings;
const { button: ids } = TestIDGenerator.SignIn;

/**
 * The order here is the order on the screen. Each name also selects the icon, the test ID and the
 * entry in isOffered, so a new provider needs all of them.
 */
const providers: { name: Provider; title: string }[] = [
	{ name: 'apple', title: auth.continueWithApple },
	{ name: 'facebook', title: auth.continueWithFacebook },
	{ name: 'google', title: auth.continueWithGoogle },
	{ name: 'tiktok', title: auth.continueWithTikTok },
];

interface Props {
	onProvider: (provider: Provider) => void;
	onEmail: () => void;
}

/** Buttons to sign in with other services or with an e-mail address. */
export function ProviderButtons({ onProvider, onEmail }: Props) {
	const hasTikTok = useSwitch('isTikTokEnabled');
	const isLinkedByHand = useSwitch('isTikTokFallbackEnabled');
	// With the fallback on, creators link their account by hand instead.
	const isLoginWithTikTokSupported = hasTikTok && !isLinkedByHand;
	// The Record type makes the compiler demand an entry for each provider. Outside the demo,
	// Apple is the only service that can appear. In the demo, TikTok also needs its own switch on
	// and the fallback off: with both switches on, its button is missing.
	const isOffered: Record<Provider, boolean> = {
		apple: isLoginWithAppleSupported(),
		facebook: isDemo,
		google: isDemo,
		tiktok: isDemo && isLoginWithTikTokSupported,
	};
	return (
		<>
			{providers
				.filter(({ name }) => isOffered[name])
				.map(({ name, title }) => (
					<SignupButton
						key={name}
						icon={Images.signin[name]}
						onPress={() => {
							// Recorded before the sign-in starts, so the event counts taps, not
							// successes.
							AnalyticsHelper.addTapButtonEvent('login', 'Auth', { method: name });
							onProvider(name);
						}}
						testID={ids[name]}
						title={title}
					/>
				))}
			<SignupButton
				icon={Images.signin.email}
				onPress={onEmail}
				testID={ids.email}
				title={auth.continueWithEmail}
			/>
		</>
	);
}

interface SignupButtonProps {
	icon: PictureSource;
	title: string;
	testID: string;
	onPress: () => void;
}

/**
 * Reads the theme itself because the icon takes its colour as a prop, not from the styles. The
 * icon size of 22 and the right margin of the title belong together: changing one alone moves the
 * title off centre.
 */
function SignupButton({ icon, title, testID, onPress }: SignupButtonProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	return (
		<Pressable
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed }) => [ButtonShape.big, styles.button, pressed && styles.pressed]}
			testID={testID}
		>
			<Picture size={22} source={icon} tint={Roles[theme].text} />
			<FittedText style={styles.title}>{title}</FittedText>
		</Pressable>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		button: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderWidth: 1,
			flexDirection: 'row',
			marginBottom: Space.m,
			paddingHorizontal: Space.l,
		},
		pressed: { backgroundColor: colors.pressed },
		// Centres the title by leaving the icon's width free on the right.
		title: {
			...Typography.body,
			color: colors.text,
			flex: 1,
			fontFamily: Fonts.medium,
			marginRight: 22,
			textAlign: 'center',
		},
	}),
);
