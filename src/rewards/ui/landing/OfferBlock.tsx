/*
 * Fills most of the first screen with a picture, a title and a box with the offer. Whether the
 * user is logged in decides what the box says and does: a welcome and a way to the summary, or the
 * initial reward with buttons to register and sign in. `isWide` puts the title and the box side by
 * side instead of one above the other, and chooses another picture.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useUserAuth } from '@/contexts/session';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';
import { initialRewardInUSD } from '../../model/initialReward';
import { SignInLine, useJoin } from './joining';

const { rewards: texts } = LocalizedStrings;

/** Height of the headers, and of the part of the next section that stays visible. */
const heightAround = 130;

/** The top of the page: the offer, and buttons to join. */
export function OfferBlock({ isWide }: { isWide: boolean }) {
	const window = useWindowDimensions();
	// Both states keep the same lines in the box. A logged-in user gets a single space in place of
	// the condition, since an empty text could lose its height and move the button.
	const { isLoggedIn } = useUserAuth();
	const { register } = useJoin();
	const navigation = useAppNavigation();
	// Goes back to the summary, or takes this page's place if a link has opened it.
	const openSummary = () => navigation.popTo('Rewards', { screen: 'Summary' });

	// A minimum, so large fonts can still make the block taller. In a window 800 high, a narrow
	// layout with a notch gets 800 - 130 - 60 = 610, and a wide one without a notch gets 800 - 130
	// + 20 = 690.
	const minHeight =
		window.height - heightAround + (isWide ? 20 : 0) - (DeviceProfile.hasNotch ? 60 : 0);
	// The picture is as high as the window and fixed to the bottom of the block, so a block of 610
	// in a window of 800 hides the top 190 of it. The block has to clip its overflow, or that part
	// would cover what lies above.
	return (
		<View style={[styles.block, isWide && styles.wide, { minHeight }]}>
			<Picture
				fit="cover"
				source={isWide ? Images.rewards.landingTablet : Images.rewards.landing}
				style={[styles.picture, { height: window.height }]}
			/>
			<View style={[styles.title, isWide && styles.wideTitle]}>
				<Text style={styles.introduction}>{inCapitals(texts.landingTopHeader1)}</Text>
				<FittedText accessibilityRole="header" style={styles.name}>
					{texts.landingTopHeader2}
				</FittedText>
				<Text style={styles.text}>{texts.landingTopHeader3}</Text>
			</View>
			<View
				style={[
					styles.offer,
					isWide ? styles.wideOffer : { width: Math.min(window.width - 2 * Space.m, 540) },
				]}
			>
				<Picture size={40} source={Images.rewards.shieldIcon} tint={Colors.white} />
				{isLoggedIn ? (
					<Text style={styles.price}>{texts.landingWelcome}</Text>
				) : (
					<PriceWithCurrencyText
						price={initialRewardInUSD}
						style={styles.price}
						transformPrice={texts.landingHeader2}
					/>
				)}
				<Text style={styles.text}>{isLoggedIn ? ' ' : inCapitals(texts.landingHeader3)}</Text>
				<Button
					onPress={isLoggedIn ? openSummary : register}
					style={[ButtonShape.big, isWide ? styles.wideButton : styles.button]}
					text={isLoggedIn ? texts.landingProceedToSummary : texts.landingRegister}
				/>
				<View style={styles.signIn}>
					{!isLoggedIn && (
						<>
							<View style={styles.divider} />
							<SignInLine style={styles.text} />
						</>
					)}
				</View>
			</View>
		</View>
	);
}

/**
 * Keeps white letters readable where they lie directly on the picture, outside the dark box.
 */
const shadow = {
	textShadowColor: 'rgba(0, 0, 0, 0.5)',
	textShadowOffset: { width: 0, height: 1 },
	textShadowRadius: 6,
};
/**
 * `as const` keeps 'center' a literal, which the style types require. Where `text` follows a
 * typography style it wins, so the white colour and the centring hold whatever that style sets.
 */
const text = { ...shadow, color: Colors.white, textAlign: 'center' } as const;

/**
 * On narrow layouts the box gets its width from the component, at most 540, so it doesn't stretch
 * across a tablet held upright. On wide ones the title takes half of the row, and automatic
 * margins centre the box in the rest.
 */
const styles = StyleSheet.create({
	block: { justifyContent: 'space-between', overflow: 'hidden' },
	wide: { alignItems: 'center', flexDirection: 'row' },
	picture: { bottom: 0, left: 0, position: 'absolute', width: '100%' },
	title: { gap: Space.xs, paddingHorizontal: Space.l, paddingTop: 46 },
	wideTitle: { paddingHorizontal: 100, paddingTop: 0, width: '50%' },
	introduction: { ...Typography.body, ...text },
	name: { ...text, fontFamily: Fonts.black, fontSize: 34, lineHeight: 42 },
	text: { ...Typography.heading, ...text },
	/** Dark, since white texts can't be read on the picture's sun. */
	offer: {
		alignItems: 'center',
		alignSelf: 'center',
		backgroundColor: 'rgba(0, 0, 0, 0.4)',
		borderRadius: Radius.large,
		gap: Space.s,
		marginVertical: Space.m,
		padding: Space.l,
	},
	wideOffer: { marginHorizontal: 'auto', padding: 40 },
	button: { alignSelf: 'stretch' },
	wideButton: { width: 240 },
	price: { ...text, fontFamily: Fonts.black, fontSize: 36, lineHeight: 44 },
	/** Keeps its height without the line, so that the layout doesn't jump after signing in. */
	signIn: { alignItems: 'center', gap: Space.s, minHeight: 40, paddingTop: Space.s },
	divider: { backgroundColor: Colors.white, height: 1, opacity: 0.6, width: 60 },
});
