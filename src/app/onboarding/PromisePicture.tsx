/*
 * Draws two lines of promise over a destination picture that fills the upper part of the
 * onboarding. The window's proportions choose between the normal and the short layout, which
 * differ in picture, in share of the screen and in the space above the text. The two lines fade in
 * one after the other, since the second has the longer delay.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { behindContent, Picture } from '@/ui/images/Picture';
import { FadeIn } from '@/ui/motion/FadeIn';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space } from '@/ui/theme/theme';

const texts = LocalizedStrings.onboarding.compact;
const { background, backgroundTablet } = Images.onboardingCompact;
/**
 * Enlarges the font sizes and the line height on tablets: the big title goes from 30 to 45.
 */
const scale = DeviceProfile.isPad ? 1.5 : 1;

/** What a new user can earn, on a picture of a destination. */
export function PromisePicture() {
	const { width, height } = useWindowDimensions();
	// On short phones, as on tablets, the picture is wider than high, which leaves less sky for the
	// text.
	const isShort = !DeviceProfile.isPad && width > height / 2;
	// A window of 375 by 667 counts as short, as 375 is more than 333.5; one of 390 by 844 does
	// not. The short style comes second in the array so that its flex replaces that of the frame.
	return (
		<View style={[styles.frame, isShort && styles.short]}>
			<Picture
				fit="cover"
				source={DeviceProfile.isPad || isShort ? backgroundTablet : background}
				style={styles.picture}
			/>
			<View style={isShort ? styles.statusBar : styles.sky} />
			<FadeIn delay={300}>
				<FittedText style={styles.small}>{texts.topTitle1}</FittedText>
			</FadeIn>
			<FadeIn delay={1100}>
				<FittedText accessibilityRole="header" numberOfLines={2} style={styles.big}>
					{texts.topTitle2}
				</FittedText>
			</FadeIn>
		</View>
	);
}

const styles = StyleSheet.create({
	frame: {
		flex: DeviceProfile.isPad ? 7 : 5,
		gap: Space.s,
		overflow: 'hidden',
		paddingHorizontal: Space.l,
	},
	/** Leaves more room for the texts below. */
	short: { flex: 4 },
	picture: behindContent,
	sky: { height: '15%' },
	statusBar: { height: DeviceProfile.navigationBar.statusBarHeight },
	small: {
		color: Colors.white,
		fontFamily: Fonts.bold,
		fontSize: 16 * scale,
		letterSpacing: 1,
		textAlign: 'center',
		textTransform: 'uppercase',
	},
	big: {
		color: Colors.white,
		fontFamily: Fonts.black,
		fontSize: 30 * scale,
		lineHeight: 37 * scale,
		textAlign: 'center',
	},
});
