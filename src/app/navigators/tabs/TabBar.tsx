import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useWindowDimensions } from 'react-native';
import { useAllTabs } from './useAllTabs';

/** Grows with the user's font size, so that the labels keep their place under the icons. */
export function TabBar(props: BottomTabBarProps) {
	useAllTabs(props);
	const { fontScale } = useWindowDimensions();
	const height = 36 + 16 * Math.max(1, fontScale) + props.insets.bottom;
	return <BottomTabBar {...props} style={{ height }} />;
}
