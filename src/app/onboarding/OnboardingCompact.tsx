import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { statusBar } from '@/platform/statusBar';
import { Button } from '@/ui/buttons/Button';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, getTheme, themedStyle, useTheme } from '@/ui/theme/theme';
import { closeOnboarding } from '../start/closeOnboarding';
import { PromisePicture } from './PromisePicture';
import { Pulse } from './Pulse';

const texts = LocalizedStrings.onboarding;

/** The first screen of a new user: the rewards programme, and whether to sign up for it. */
export function OnboardingCompact() {
	const styles = getStyles(useTheme());
	const { fontScale } = useWindowDimensions();
	const isAnswered = useRef(false);

	useEffect(
		() =>
			// Over the colour that the bar gets whenever the app comes to the front.
			DeviceProfile.isAndroid ? statusBar.push({ background: Colors.transparent }) : undefined,
		[],
	);

	const answer = (openSignUp: boolean) => {
		if (isAnswered.current) return;
		isAnswered.current = true;
		AnalyticsHelper.addTapButtonEvent(openSignUp ? 'signup' : 'skip', 'OnboardingCompact');
		closeOnboarding(openSignUp);
		const { lightNavyTwo } = getTheme() === 'dark' ? DarkColors : Colors;
		statusBar.set({
			isHidden: false,
			...(DeviceProfile.isAndroid && { background: lightNavyTwo }),
		});
	};

	const borderRadius = 25 * fontScale;
	const button = { height: 50 * fontScale, borderRadius };
	return (
		<View style={styles.screen}>
			<PromisePicture />
			<SafeAreaView edges={['bottom']} style={styles.lowerPart}>
				<ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.texts}>
					<Text accessibilityRole="header" style={styles.title}>
						{texts.compact.bottomTitle1}
					</Text>
					<Text style={styles.text}>{texts.compact.bottomText1}</Text>
					<Highlighter
						highlightStyle={styles.highlight}
						searchWords={[texts.compact.bottomText2Highlight]}
						style={styles.text}
						textToHighlight={texts.compact.bottomText2}
					/>
				</ScrollView>
				<View style={styles.buttons}>
					<Pulse borderRadius={borderRadius} style={styles.half}>
						<Button
							onPress={() => answer(true)}
							style={button}
							text={texts.compact.signup}
							textStyle={styles.label}
							_testID={TestIDGenerator.Onboarding.button.start}
						/>
					</Pulse>
					<Button
						isPrimary={false}
						onPress={() => answer(false)}
						style={[styles.half, button]}
						text={texts.skip}
						textStyle={styles.label}
						_testID={TestIDGenerator.Onboarding.button.skip}
					/>
				</View>
			</SafeAreaView>
		</View>
	);
}

const palette = {
	light: { background: Colors.white, title: Colors.marine, text: Colors.slate },
	dark: { background: DarkColors.white, title: DarkColors.marine, text: DarkColors.battleshipGrey },
};

const getStyles = themedStyle(palette, ({ background, title, text }) =>
	StyleSheet.create({
		screen: { backgroundColor: background, flex: 1 },
		lowerPart: { flex: DeviceProfile.isPad ? 3 : 5 },
		texts: {
			alignItems: 'center',
			flexGrow: 1,
			gap: 14,
			justifyContent: 'center',
			paddingHorizontal: 30,
			paddingVertical: 20,
		},
		title: {
			color: title,
			fontFamily: Fonts.bold,
			fontSize: 26,
			lineHeight: 33,
			maxWidth: '85%',
			textAlign: 'center',
		},
		text: {
			color: text,
			fontFamily: Fonts.light,
			fontSize: 17,
			lineHeight: 25,
			textAlign: 'center',
		},
		highlight: { color: Colors.green, fontFamily: Fonts.bold },
		buttons: {
			alignSelf: 'center',
			flexDirection: 'row',
			gap: 12,
			maxWidth: DeviceProfile.isPad ? 500 : undefined,
			paddingBottom: 20,
			paddingHorizontal: 20,
			width: '100%',
		},
		half: { flex: 1 },
		label: { fontSize: 16 },
	}),
);
