import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { whenIdle } from '@/platform/whenIdle';
import { preloadScreen } from './preloadScreen';
import type { RootRoutes } from './RootRoutes';

/**
 * Loads the screen that the user probably opens from this one, so that it is there at once. Waits until this one has
 * the focus: tabs are drawn before they are first opened.
 */
export function useNextScreen(name: keyof RootRoutes | undefined): void {
	useFocusEffect(
		useCallback(() => {
			if (!name) return;
			let isOnShow = true;
			whenIdle(() => {
				if (isOnShow) preloadScreen(name);
			});
			return () => {
				isOnShow = false;
			};
		}, [name]),
	);
}
