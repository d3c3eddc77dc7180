/*
 * Supplies the bottom tab navigator's options: `tabBarOptions` holds what the tabs share and
 * depends on the theme, while `tab` makes the title, icon and test ID of a single one. React
 * Navigation picks the active or inactive tint and passes it to the label and icon functions as
 * `color`.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { Theme } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { Fonts } from '@/ui/theme/Fonts';
import { TabBarButton } from './TabBarButton';
import { TintedTabBarIcon } from './TintedTabBarIcon';

export const tabBarOptions = ({ theme }: { theme: Theme }): BottomTabNavigationOptions => ({
	headerShown: false,
	tabBarActiveTintColor: Colors.curiousBlue,
	tabBarInactiveTintColor: Colors.tab_grey,
	tabBarButton: (button) => <TabBarButton {...button} />,
	tabBarLabelPosition: 'below-icon',
	tabBarLabel: ({ color, children }) => (
		<FittedText style={[styles.label, { color }]}>{children}</FittedText>
	),
	tabBarStyle: { backgroundColor: theme.dark ? DarkColors.white : Colors.white },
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

/**
 * Stretching gives the text the full width of its tab, and the alignment then centres it there.
 */
const styles = StyleSheet.create({
	label: { alignSelf: 'stretch', fontFamily: Fonts.medium, fontSize: 11, textAlign: 'center' },
});
