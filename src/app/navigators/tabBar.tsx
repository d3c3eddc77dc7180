/*
 * Draws the bottom tab bar and supplies the options that give each tab its title, icon, label and
 * button. React Navigation calls the option functions with the colour for the tab's current state,
 * which tints label, icon and badge alike. The bar also starts the early rendering of the tabs
 * that aren't on show.
 */
import {
	BottomTabBar,
	type BottomTabBarButtonProps,
	type BottomTabBarProps,
	type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import type { Theme } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles } from '@/ui/theme/theme';
import { AnimatedBadge } from './AnimatedBadge';

export const tabBarOptions = ({ theme }: { theme: Theme }): BottomTabNavigationOptions => ({
	headerShown: false,
	tabBarActiveTintColor: Colors.curiousBlue,
	tabBarInactiveTintColor: Colors.tab_grey,
	tabBarButton: (button) => <TabBarButton {...button} />,
	tabBarLabelPosition: 'below-icon',
	tabBarLabel: ({ color, children }) => (
		<FittedText style={[styles.label, { color }]}>{children}</FittedText>
	),
	tabBarStyle: { backgroundColor: Roles[theme.dark ? 'dark' : 'light'].surface },
});

export const tab = (
	title: string,
	picture: PictureSource,
	testID: string,
	badge?: 'heart',
): BottomTabNavigationOptions => ({
	title,
	tabBarButtonTestID: testID,
	tabBarIcon: ({ color }) => <TintedTabBarIcon badge={badge} color={color} source={picture} />,
});

const styles = StyleSheet.create({
	label: {
		alignSelf: 'stretch',
		fontFamily: Fonts.medium,
		fontSize: 11,
		lineHeight: 14,
		textAlign: 'center',
	},
});

interface Props {
	source: PictureSource;
	color: string;
	badge?: 'heart';
}

function TintedTabBarIcon({ source, color, badge }: Props) {
	return (
		<View>
			<Picture size={24} source={source} tint={color} />
			{badge === 'heart' && <AnimatedBadge color={color} />}
		</View>
	);
}

/** Without `href`: in browsers it would show the parameters of the tab's screens. */
function TabBarButton(button: BottomTabBarButtonProps) {
	// Whatever isn't named here, such as the press handler and the test ID, passes through to the
	// Pressable.
	const { href, hoverEffect, pressOpacity, ref, ...touchable } = button;
	return <Pressable {...touchable} />;
}

/** The height grows with the user's font size, to keep the labels below the icons. */
export function TabBar(props: BottomTabBarProps) {
	useAllTabs(props);
	const { fontScale } = useWindowDimensions();
	// At font scale 1.5 with a bottom inset of 34 this gives 36 + 24 + 34 = 94. Scales below 1
	// count as 1, so small fonts don't shrink the bar.
	const height = 36 + 16 * Math.max(1, fontScale) + props.insets.bottom;
	return <BottomTabBar {...props} style={{ height }} />;
}

/** Milliseconds before the other tabs render. */
const headStart = 1_000;

/** Renders the other tabs before their first tap, once the first one is ready to use. */
function useAllTabs({ navigation, state }: BottomTabBarProps): void {
	// An effect event sees the latest props when the timer fires. If the user changed tabs in the
	// meantime, the tab now on show is the one left out.
	const drawOthers = useEffectEvent(() => {
		const shown = state.routes[state.index];
		for (const route of state.routes) if (route !== shown) navigation.preload(route.name);
	});
	// Runs once per mount, so changing tabs doesn't restart the wait. The cleanup keeps the timer
	// from firing after the bar is gone.
	useEffect(() => {
		const timer = setTimeout(drawOthers, headStart);
		return () => clearTimeout(timer);
	}, []);
}
