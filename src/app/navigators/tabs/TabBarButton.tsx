import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { Pressable } from 'react-native';

/** Takes no address: in browsers it would spell out what the tab's screens were given. */
export function TabBarButton(button: BottomTabBarButtonProps) {
	const { href, hoverEffect, pressOpacity, ref, ...touchable } = button;
	return <Pressable {...touchable} />;
}
