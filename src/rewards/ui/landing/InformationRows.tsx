/*
 * Presents the benefits of membership as rows of text and picture, three for everyone and a fourth
 * with a sign-up box for those who aren't logged in. `InformationRows` picks the contents and the
 * alignment, and `Row` arranges them, stacked or as two halves on wide screens. The initial reward
 * is kept in US dollars and appears twice in the fourth row: converted in its header, and as a
 * price in its box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useUserAuth, useUserCurrencyContext } from '@/contexts/session';
import { buildSettings } from '@/core/constants/buildSettings';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { convertPrice } from '@/core/prices/convertPrice';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { initialRewardInUSD } from '../../model/initialReward';
import { SignInLine, useJoin } from './joining';

const { rewards: texts } = LocalizedStrings;
/**
 * Leaves the bare host, which reads better within a sentence. An origin without this prefix stays
 * as it is.
 */
const shortLinkHost = buildSettings.shortLinkOrigin.replace('https://', '');
/**
 * `bookImage` and `shareImage` are functions that must be called for their source, while
 * `trackImage` is a source already.
 */
const { bookImage, shareImage, trackImage } = Images.rewards;

/** The benefits of a member, each with a picture, and a button to join. */
export function InformationRows({ isWide }: { isWide: boolean }) {
	const { isLoggedIn } = useUserAuth();
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// Converted here because the header is a plain string made by a text function, with no price
	// component to show the amount in the user's currency.
	const reward = convertPrice(initialRewardInUSD, {}, currency_rate, currency_code);
	return (
		<View style={{ paddingBottom: isLoggedIn ? 0 : 60 }}>
			<Row
				header={texts.landingBottomHeader1}
				isTextAtRight
				isWide={isWide}
				text={texts.landingBottomContent1(shortLinkHost)}
			>
				<Picture source={shareImage()} />
			</Row>
			<Row
				header={texts.landingBottomHeader2}
				isTextAtRight={isWide}
				isWide={isWide}
				text={texts.landingBottomContent2}
			>
				<Picture size={DeviceProfile.isNarrow ? 180 : undefined} source={trackImage} />
			</Row>
			<Row
				header={texts.landingBottomHeader3}
				isTextAtRight
				isWide={isWide}
				text={texts.landingBottomContent3}
			>
				<Picture source={bookImage()} />
			</Row>
			{!isLoggedIn && (
				<Row
					header={texts.landingBottomHeader4(reward)}
					isTextAtRight={isWide}
					isWide={isWide}
					text={texts.landingBottomContent4}
				>
					<SignUpBox />
				</Row>
			)}
		</View>
	);
}

interface RowProps {
	header: string;
	text: string;
	/**
	 * Only aligns the text; the picture follows it in either layout. On wide screens all rows are
	 * aligned to the right, towards their picture. On narrow ones the first and third are, and the
	 * second and fourth aren't, which makes the rows alternate.
	 */
	isTextAtRight: boolean;
	isWide: boolean;
	/** Shown below the text, or beside it on wide screens. */
	children: ReactNode;
}

function Row({ header, text, isTextAtRight, isWide, children }: RowProps) {
	const styles = getStyles(useTheme());
	// False when the text isn't at the right, which a style array skips.
	const side = isTextAtRight && styles.atRight;
	return (
		<View style={[styles.row, isWide && styles.wideRow]}>
			<View {...keptForScreenReaders} style={[styles.texts, isWide && styles.half]}>
				<FittedText accessibilityRole="header" numberOfLines={2} style={[styles.header, side]}>
					{header}
				</FittedText>
				<Text style={[styles.text, side]}>{text}</Text>
			</View>
			<View {...keptForScreenReaders} style={[styles.picture, isWide && styles.half]}>
				{children}
			</View>
		</View>
	);
}

/**
 * Repeats the offer from the top of the page for readers who have scrolled this far. `register`
 * and the sign-in line both come from `useJoin`, so they lead to the same screen as the buttons
 * there. `transformPrice` gets the text function itself, not its result, so the price can be put
 * into the sentence once it is formatted.
 */
function SignUpBox() {
	const styles = getStyles(useTheme());
	const { register } = useJoin();
	return (
		<View style={styles.box}>
			<Picture size={40} source={Images.rewards.shieldIcon} />
			<PriceWithCurrencyText
				price={initialRewardInUSD}
				style={styles.price}
				transformPrice={texts.landingHeader2}
			/>
			<Text style={styles.condition}>{inCapitals(texts.landingHeader3)}</Text>
			<Button
				onPress={register}
				style={[ButtonShape.big, styles.button]}
				text={texts.landingRegister}
			/>
			<View style={styles.divider} />
			<SignInLine style={styles.signIn} />
		</View>
	);
}

/**
 * The wide styles come after the basic ones in each style array, so `wideRow` replaces the gap of
 * `row` with 0 and `half` then gives the text and the picture equal shares of the width.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { gap: Space.l, paddingTop: 40 },
		wideRow: { alignItems: 'center', flexDirection: 'row', gap: 0 },
		half: { flex: 1 },
		texts: { gap: Space.m, paddingHorizontal: Space.xl },
		header: { color: colors.text, fontFamily: Fonts.black, fontSize: 24, lineHeight: 30 },
		text: { ...Typography.body2, color: colors.mutedText, fontSize: 15, lineHeight: 22 },
		atRight: { textAlign: 'right' },
		picture: { alignItems: 'center' },
		box: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			boxShadow: '0 2px 10px rgba(0, 0, 0, 0.1)',
			gap: Space.s,
			padding: Space.l,
			width: 300,
		},
		price: { color: colors.success, fontFamily: Fonts.black, fontSize: 30, lineHeight: 38 },
		condition: { ...Typography.caption, color: colors.mutedText, textAlign: 'center' },
		button: { alignSelf: 'stretch', marginVertical: Space.s },
		divider: { backgroundColor: colors.line, height: 1, width: 60 },
		signIn: { ...Typography.body, color: colors.text, lineHeight: 23 },
	}),
);
