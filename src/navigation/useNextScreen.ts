import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { whenIdle } from '@/platform/whenIdle';
import { preloadScreen } from './preloadScreen';
import type { RootRoutes } from './RootRoutes';

/**
 * Preloads the screen that is probably opened from this one. Waits until this one has the focus,
 * since tabs render before they are first opened.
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
