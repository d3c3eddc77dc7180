/*
 * Shows the picture with the promise above a scrolling text and the two closing buttons, and turns
 * the user's choice into the end of the onboarding. Either button runs the same handler, which
 * logs the tap, ends the onboarding, opens what comes next and then sets the status bar for the
 * screens that follow. A flag lets this sequence run once only, however often the buttons are
 * pressed.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { statusBar } from '@/platform/screen/statusBar';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, getTheme, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { openInnerModal, whenTabsAreOpen } from '../navigators/whenTabsAreOpen';
import { endOnboarding } from '../start/useOpening';
import { OnboardingButtons } from './OnboardingButtons';
import { PromisePicture } from './PromisePicture';

const texts = LocalizedStrings.onboarding.compact;

/** The first screen for new users: introduces the rewards programme and offers to sign up. */
export function OnboardingCompact() {
	const styles = getStyles(useTheme());
	// A ref changes at once and without a render, so a second tap is turned away even if it comes
	// before React has drawn again. It is never reset, because the first answer is final.
	const isAnswered = useRef(false);

	// Whatever the push returns becomes the effect's cleanup. Other platforms return undefined and
	// so have nothing to undo.
	useEffect(
		() =>
			// Overrides the colour that the status bar gets when the app comes to the front.
			DeviceProfile.isAndroid ? statusBar.push({ background: Colors.transparent }) : undefined,
		[],
	);

	const answer = (openSignUp: boolean) => {
		if (isAnswered.current) return;
		isAnswered.current = true;
		AnalyticsHelper.addTapButtonEvent(openSignUp ? 'signup' : 'skip', 'OnboardingCompact');
		endOnboarding();
		openNext(openSignUp);
		// Spreading false adds no keys, so the background is set on Android only. The theme is
		// read with getTheme because hooks can't be called in an event handler.
		statusBar.set({
			isHidden: false,
			...(DeviceProfile.isAndroid && { background: Roles[getTheme()].headerBar }),
		});
	};

	return (
		<View style={styles.screen}>
			<PromisePicture />
			<SafeAreaView edges={['bottom']} style={styles.lowerPart}>
				<ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.texts}>
					<Text accessibilityRole="header" style={styles.title}>
						{texts.bottomTitle1}
					</Text>
					<Text style={styles.text}>{texts.bottomText1}</Text>
					<Highlighter
						highlightStyle={styles.highlight}
						searchWords={[texts.bottomText2Highlight]}
						style={styles.text}
						textToHighlight={texts.bottomText2}
					/>
				</ScrollView>
				<OnboardingButtons onSignUp={() => answer(true)} onSkip={() => answer(false)} />
			</SafeAreaView>
		</View>
	);
}

/**
 * Both ways lead to the question about push notifications, but at different moments and with their
 * own source name. After sign-up it waits as the onClose of the Auth modal, so it doesn't compete
 * with the form; after a skip it is handed to whenTabsAreOpen.
 */
function openNext(isSignUp: boolean) {
	if (isSignUp) {
		openInnerModal('Auth', {
			onClose: new LiveParam(() => NotificationHelper.askForPushPermission('close_signup')),
		});
	} else {
		whenTabsAreOpen(() => NotificationHelper.askForPushPermission('close_onboarding'));
	}
}

/**
 * The flex of lowerPart counts against that of PromisePicture: 3 to 7 on tablets, 5 to 5 on
 * phones, and 5 to 4 when the picture is short. Change the two together.
 */
const getStyles = themedStyle(Roles, ({ surface, text, mutedText, success }) =>
	StyleSheet.create({
		screen: { backgroundColor: surface, flex: 1 },
		lowerPart: { flex: DeviceProfile.isPad ? 3 : 5 },
		texts: {
			alignItems: 'center',
			flexGrow: 1,
			gap: Space.m,
			justifyContent: 'center',
			paddingHorizontal: Space.l,
			paddingVertical: Space.m,
		},
		// Larger than the titles of other screens: this page is for reading only.
		title: {
			...Typography.title,
			color: text,
			fontSize: 26,
			lineHeight: 33,
			maxWidth: '85%',
			textAlign: 'center',
		},
		text: {
			...Typography.body2,
			color: mutedText,
			fontSize: 17,
			lineHeight: 25,
			textAlign: 'center',
		},
		highlight: { color: success, fontFamily: Fonts.bold },
	}),
);
