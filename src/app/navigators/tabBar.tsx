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

/** Takes no address: in browsers it would spell out what the tab's screens were given. */
function TabBarButton(button: BottomTabBarButtonProps) {
	const { href, hoverEffect, pressOpacity, ref, ...touchable } = button;
	return <Pressable {...touchable} />;
}

/** Grows with the user's font size, so that the labels keep their place under the icons. */
export function TabBar(props: BottomTabBarProps) {
	useAllTabs(props);
	const { fontScale } = useWindowDimensions();
	const height = 36 + 16 * Math.max(1, fontScale) + props.insets.bottom;
	return <BottomTabBar {...props} style={{ height }} />;
}

/** Milliseconds that the tab on show has for itself. */
const headStart = 1_000;

/** Draws the other tabs ahead of their first tap, but not before the first one can be used. */
function useAllTabs({ navigation, state }: BottomTabBarProps): void {
	const drawOthers = useEffectEvent(() => {
		const shown = state.routes[state.index];
		for (const route of state.routes) if (route !== shown) navigation.preload(route.name);
	});
	useEffect(() => {
		const timer = setTimeout(drawOthers, headStart);
		return () => clearTimeout(timer);
	}, []);
}
