/*
 * Renders the hook under hand-made contexts, with the phone's bottom inset fixed at 34, so that
 * the result depends only on whether a tab bar height is provided.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useBottomInset } from './useBottomInset';

// `undefined` is the one value that the hook takes for "not in a tab". Any number, such as 86
// here, turns the 34 into 0.
test.each([
	['covers the end of a screen that fills the window', undefined, 34],
	['covers no screen above the tab bar', 86, 0],
])("the phone's lower bar %s", (_, tabBarHeight, inset) => {
	const wrapper = ({ children }: PropsWithChildren) => (
		<SafeAreaInsetsContext value={{ top: 0, bottom: 34, left: 0, right: 0 }}>
			<BottomTabBarHeightContext value={tabBarHeight}>{children}</BottomTabBarHeightContext>
		</SafeAreaInsetsContext>
	);
	expect(renderHook(useBottomInset, { wrapper }).result.current).toBe(inset);
});
