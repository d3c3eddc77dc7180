/*
 * Renders a row of two equally wide tabs and slides a line under the selected one. The parent owns
 * the selection: a press only calls `setSelectedTab`, and the line moves once the new
 * `selectedTab` comes back as a prop. The place of that tab in `tabs` drives an animated number,
 * which is scaled by the measured row width to give the line's offset.
 */
import { useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { asTab } from '@/ui/buttons/spokenRoles';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { tabDeals, tabTopSavings } = LocalizedStrings.dashboard.topSavings;

/**
 * The order decides both the layout and the line's position. The line's maths assumes two entries:
 * a third one would also need another `inputRange`, another divisor for `width` and a narrower
 * indicator.
 */
const tabs = [
	{ name: 'deals', title: tabDeals },
	{ name: 'top_savings', title: tabTopSavings },
] as const;

/**
 * Derived from `tabs`, so a selected tab is always in the list and `findIndex` can't give -1 for
 * it.
 */
export type DealsTab = (typeof tabs)[number]['name'];

interface Props {
	selectedTab: DealsTab;
	setSelectedTab: (tab: DealsTab) => void;
}

/** Two tabs with an animated line below the selected one. */
export function DashboardTabsSwitcher({ selectedTab, setSelectedTab }: Props) {
	const styles = getStyles(useTheme());
	// 0 until the first layout, which leaves the line at the left edge whatever tab is selected.
	// `onLayout` also reports later changes, such as a rotation.
	const [width, setWidth] = useState(0);
	const place = tabs.findIndex(({ name }) => name === selectedTab);
	const position = useAnimatedNumber(place, { duration: 240, easing: Easing.inOut(Easing.ease) });
	// In a row 360 wide the line rests at 0 for the first tab and at 180 for the second; halfway
	// through the animation it is at 90.
	const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, width / 2] });
	return (
		<View
			accessibilityRole="tablist"
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
			style={styles.row}
		>
			{tabs.map(({ name, title }) => (
				<Pressable
					{...asTab}
					aria-selected={name === selectedTab}
					key={name}
					onPress={() => setSelectedTab(name)}
					style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
				>
					<FittedText style={[styles.title, name === selectedTab && styles.selected]}>
						{title}
					</FittedText>
				</Pressable>
			))}
			<Animated.View style={[styles.indicator, { transform: [{ translateX }] }]} />
		</View>
	);
}

/**
 * The indicator is as thick as the row's bottom border and sits at `bottom: -2`, so it covers the
 * border instead of lying above it. Changing one of these sizes means changing all three.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			borderBottomColor: colors.line,
			borderBottomWidth: 2,
			flexDirection: 'row',
			marginBottom: Space.m,
			marginHorizontal: Space.l,
		},
		tab: { flex: 1, justifyContent: 'center', minHeight: 44 },
		pressed: { opacity: 0.6 },
		title: { ...Typography.body, color: colors.mutedText, textAlign: 'center' },
		selected: { color: colors.accent },
		indicator: {
			backgroundColor: colors.accent,
			bottom: -2,
			height: 2,
			left: 0,
			position: 'absolute',
			width: '50%',
		},
	}),
);
