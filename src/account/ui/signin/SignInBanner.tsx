/*
 * Draws a sign-in banner: a picture behind two centred texts, the first of which carries the price
 * of the starting reward. A single test on the window height picks both the banner's height and
 * its look, so the two can't disagree. In the low variant the texts use smaller type without a
 * gap, and the picture is faded. The caller passes the window height in; nothing is measured here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { initialRewardInUSD } from '@/rewards/model/initialReward';
import { Images } from '@/ui/images/Images';
import { behindContent, Picture } from '@/ui/images/Picture';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { Space, Typography } from '@/ui/theme/theme';

/** The banner is lower on the smallest phones, to leave room for the buttons below. */
const isTall = (windowHeight: number) => windowHeight > 568;

/**
 * The limit itself counts as low: a window height of 568 gives 100, while 569 gives 190.
 */
export const bannerHeight = (windowHeight: number) => (isTall(windowHeight) ? 190 : 100);

/** Shows the reward for a new account. */
export function SignInBanner({ windowHeight }: { windowHeight: number }) {
	const isLow = !isTall(windowHeight);
	const { background, backgroundTablet } = Images.signin;
	// In a style array later entries win, so the low styles must stay behind the base styles that
	// they override.
	return (
		<View style={[styles.banner, isLow && styles.low, { height: bannerHeight(windowHeight) }]}>
			<Picture
				fit="cover"
				source={DeviceProfile.isPad ? backgroundTablet : background}
				style={[styles.picture, isLow && styles.pale]}
			/>
			<PriceWithCurrencyText
				accessibilityRole="header"
				price={initialRewardInUSD}
				style={[styles.title, isLow && styles.lowTitle]}
				transformPrice={LocalizedStrings.auth.bannerHeader1}
			/>
			<Text style={[styles.subtitle, isLow && styles.lowSubtitle]}>
				{LocalizedStrings.auth.bannerHeader2}
			</Text>
		</View>
	);
}

const styles = StyleSheet.create({
	banner: {
		backgroundColor: Colors.marine,
		gap: Space.xs,
		justifyContent: 'flex-end',
		overflow: 'hidden',
		paddingBottom: Space.l,
		paddingHorizontal: 48,
	},
	picture: behindContent,
	low: { gap: 0, justifyContent: 'center', paddingBottom: 0 },
	pale: { opacity: 0.4 },
	title: {
		...Typography.title,
		color: Colors.white,
		fontSize: 26,
		lineHeight: 32,
		textAlign: 'center',
	},
	lowTitle: { fontSize: 20, lineHeight: 26 },
	subtitle: { ...Typography.body, color: Colors.white, textAlign: 'center' },
	lowSubtitle: Typography.caption,
});
