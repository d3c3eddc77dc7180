/*
 * Puts the landing page together as one scrolling column: the offer, the steps, the benefits and a
 * button to the help centre. It decides once whether the layout is wide and hands that to each
 * section, so they all switch together when the window turns or changes size. The bottom inset is
 * added to the padding, which keeps the last button clear of the system's bar.
 */
import { ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { InformationRows } from './InformationRows';
import { OfferBlock } from './OfferBlock';
import { Steps } from './Steps';

const { rewards: texts } = LocalizedStrings;

/** Explains the rewards programme, and how to join it. */
export function RewardsLanding() {
	const styles = getStyles(useTheme());
	const { width, height } = useWindowDimensions();
	const { bottom } = useSafeAreaInsets();
	// An iPad of 1180 by 820 is wide, and narrow again when turned upright. A phone on its side
	// stays narrow, however wide it is.
	const isWide = DeviceProfile.isPad && width > height;

	const openHelp = () => {
		AnalyticsHelper.addTapButtonEvent('open_faq', 'RewardsLanding');
		InAppBrowser.open(Constants.HELP_CENTER_URL);
	};
	return (
		<ScrollView
			contentContainerStyle={{ paddingBottom: bottom + Space.xl }}
			indicatorStyle={StyleHelper.indicatorStyle}
			style={styles.screen}
		>
			<OfferBlock isWide={isWide} />
			<Text accessibilityRole="header" style={styles.title}>
				{texts.landingTopHowItWorks}
			</Text>
			<Steps isWide={isWide} />
			<InformationRows isWide={isWide} />
			<Button
				hasTransparentBackground
				onPress={openHelp}
				style={[ButtonShape.big, styles.help, isWide && styles.wideHelp]}
				text={texts.landingBottomButton}
			/>
		</ScrollView>
	);
}

/**
 * `wideHelp` is added to `help`, so the border stays while the button gets a fixed width and moves
 * to the centre.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		title: {
			...Typography.title,
			color: colors.text,
			marginTop: Space.xl,
			paddingHorizontal: Space.l,
			textAlign: 'center',
		},
		help: { borderColor: colors.action, borderWidth: 1, marginHorizontal: 40 },
		wideHelp: { alignSelf: 'center', width: 500 },
	}),
);
