/*
 * Lays out one scrolling page: the balance tiles with their disclaimer, an illustrated explanation
 * with a button to the landing screen, and the personal link at the end. The tiles and the link
 * load their own data, so the page passes no amounts or names. Its one tie to `OwnLink` is the
 * focus callback, which scrolls to the end, where the field is; a block added below it would
 * change where that scroll stops.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { BalanceTiles } from './BalanceTiles';
import { OwnLink } from './OwnLink';

const { rewards: texts } = LocalizedStrings;

/**
 * The asset's own size gives both the largest width of the picture and its proportions.
 */
const { height: stepsHeight = 0, width: stepsWidth = 0 } = Images.rewards.summarySteps;

/** The user's credit, and the link that earns more. */
export function RewardsSummary() {
	const styles = getStyles(useTheme());
	const { width } = useWindowDimensions();
	const navigation = useAppNavigation();
	// Null until the scroll view is mounted, hence the optional call in the focus callback.
	const page = useRef<ScrollView>(null);

	// The landing screen is nested in the `InnerModal` navigator, so it is reached through that
	// parent with `screen` as a parameter.
	const showLanding = () => {
		AnalyticsHelper.addTapButtonEvent('more_info', 'Summary');
		navigation.navigate('InnerModal', { screen: 'RewardsLanding' });
	};
	// Shrinks the picture on narrow windows but doesn't enlarge it. An asset of 400 by 200 in a
	// window 360 wide becomes 300 wide and 300 / 400 * 200 = 150 high.
	const picture = Math.min(stepsWidth, width - 60);
	// With `handled`, a tap on a button works at once while the keyboard is open; by default the
	// first tap would only close the keyboard.
	return (
		<SafeAreaView edges={['bottom']} style={styles.screen}>
			<AdjustedKeyboardAvoidingView style={StyleHelper.flex1}>
				<ScrollView
					indicatorStyle={StyleHelper.indicatorStyle}
					keyboardShouldPersistTaps="handled"
					ref={page}
				>
					<BalanceTiles />
					<Text style={styles.disclaimer}>{`*${texts.creditDisclaimer}`}</Text>
					<View style={styles.explanation}>
						<Text accessibilityRole="header" style={styles.title}>
							{texts.howItWorks}
						</Text>
						<View style={styles.divider} />
						<Picture
							label={[
								texts.howItWorksStep1,
								texts.howItWorksStep2,
								texts.howItWorksStep3,
								texts.howItWorksStep4,
							].join(', ')}
							source={Images.rewards.summarySteps}
							style={{ height: (picture / stepsWidth) * stepsHeight, width: picture }}
						/>
						<Button
							hasTransparentBackground
							onPress={showLanding}
							style={[ButtonShape.normal, styles.button]}
							text={texts.moreInformation}
						/>
					</View>
					<OwnLink onFocus={() => page.current?.scrollToEnd()} />
				</ScrollView>
			</AdjustedKeyboardAvoidingView>
		</SafeAreaView>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		disclaimer: {
			...Typography.label,
			alignSelf: 'center',
			color: colors.mutedText,
			maxWidth: 640,
			paddingHorizontal: Space.l,
			textAlign: 'center',
		},
		explanation: { alignItems: 'center', gap: Space.l, padding: Space.xl },
		title: { ...Typography.title, color: colors.text, textAlign: 'center' },
		divider: { backgroundColor: colors.line, height: 1, width: 60 },
		button: { borderColor: colors.action, borderWidth: 1, minWidth: 240 },
	}),
);
