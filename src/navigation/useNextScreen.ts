import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { whenIdle } from '@/platform/whenIdle';
import { preloadScreen } from './preloadScreen';
import type { RootRoutes } from './RootRoutes';

type ScreenName = keyof RootRoutes;

/**
 * Preloads the screen that is probably opened from this one, or a constant list of screens. Waits
 * until this one has the focus, since tabs render before they are first opened.
 */
export function useNextScreen(next: ScreenName | readonly ScreenName[] | undefined): void {
	useFocusEffect(
		useCallback(() => {
			if (!next) return;
			let isOnShow = true;
			whenIdle(() => {
				if (isOnShow) [next].flat().forEach(preloadScreen);
			});
			return () => {
				isOnShow = false;
			};
		}, [next]),
	);
}
