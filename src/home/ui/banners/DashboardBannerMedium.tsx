/*
 * Shows one tappable card that offers cheap flights to signed-out users and rewards to signed-in
 * ones. Each variant supplies its texts and its action to the same card, and records the tap
 * before it navigates. The rewards wording also depends on the balance.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useUserAuth } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links/links';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useBalance } from '../../data/useBalance';
import { useOpenAnywhere } from '../useOpenAnywhere';

const { bannerMedium: texts } = LocalizedStrings.dashboard;

const recordTap = (name: string) =>
	AnalyticsHelper.addTapButtonEvent(name, 'DashboardBannerMedium');

/** Links to flights to anywhere, or to the rewards. */
export function DashboardBannerMedium() {
	const { isLoggedIn } = useUserAuth();
	// The variants are separate components so that their hooks run just for the user they concern:
	// the balance isn't asked for here while signed out.
	return isLoggedIn ? <RewardsBanner /> : <AnywhereBanner />;
}

function AnywhereBanner() {
	const openAnywhere = useOpenAnywhere();
	const openDeals = () => {
		recordTap('deals');
		openAnywhere();
	};
	return (
		<Banner
			cta={texts.anyCta}
			image={Images.dashboard.saveOutline}
			onPress={openDeals}
			subtitle={texts.anySubtitle}
			title={texts.anyTitle}
		/>
	);
}

function RewardsBanner() {
	const { balance } = useBalance();
	const openSearch = () => {
		recordTap('rewards');
		// A failed opening is swallowed, so it leaves no unhandled rejection; the tap has been
		// recorded by then.
		links.open(`${Constants.TARVOLIN_CUSTOM_PREFIX}search/flights`).catch(() => {});
	};
	// Shared by both wordings, so the picture, title and action stay the same when the balance
	// arrives.
	const common = {
		image: Images.dashboard.moneyHand,
		onPress: openSearch,
		title: texts.rewardsTitle,
	};
	// Covers a balance that is still undefined, zero or negative. All get the general invitation,
	// so no empty amount is announced.
	if (!balance || balance < 0) {
		return <Banner {...common} cta={texts.rewardsCta} subtitle={texts.rewardsSubtitle} />;
	}
	// The price component hands its formatted text to transformPrice, which puts the amount inside
	// the sentence: 12.5 becomes "You currently have $12.50 available".
	return (
		<PriceWithCurrencyText
			options={DefaultPriceTextOptionsWithCents}
			price={balance}
			transformPrice={(price) => (
				<Banner {...common} cta={texts.rewardsCta2} subtitle={texts.rewardsSubtitle2(price)} />
			)}
		/>
	);
}

interface BannerProps {
	image: PictureSource;
	title: string;
	subtitle: string;
	cta: string;
	onPress: () => void;
}

function Banner({ image, title, subtitle, cta, onPress }: BannerProps) {
	const styles = getStyles(useTheme());
	// The whole card is the button. The call to action is nested in the subtitle's text, so it
	// follows the last word and wraps with it.
	return (
		<AnimatedTouchableOpacity
			onPress={onPress}
			style={styles.banner}
			testID={TestIDGenerator.DashboardBannerMedium.cta}
		>
			<Picture size={40} source={image} />
			<View style={styles.texts}>
				<Text style={styles.title}>{title}</Text>
				<Text style={styles.subtitle}>
					{`${subtitle} `}
					<Text style={styles.cta}>{cta}</Text>
				</Text>
			</View>
		</AnimatedTouchableOpacity>
	);
}

/**
 * The texts take the width that the picture leaves, and long ones wrap there instead of pushing
 * past the card's edge.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		banner: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			flexDirection: 'row',
			gap: Space.l,
			marginHorizontal: Space.l,
			marginTop: Space.l,
			padding: Space.l,
		},
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.heading, color: colors.text },
		subtitle: { ...Typography.body2, color: colors.mutedText, lineHeight: 20 },
		cta: { ...Typography.body, color: colors.accent },
	}),
);
