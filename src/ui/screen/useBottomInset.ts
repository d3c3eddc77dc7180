import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Height of the phone's own bar over the lower end of the screen. Inside a tab it is 0: the tab bar
 * already leaves that space free.
 */
export function useBottomInset(): number {
	const { bottom } = useSafeAreaInsets();
	return use(BottomTabBarHeightContext) === undefined ? bottom : 0;
}
