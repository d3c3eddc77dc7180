import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';

/** Milliseconds that the tab on show has for itself. */
const headStart = 1_000;

/** Draws the other tabs ahead of their first tap, but not before the first one can be used. */
export function useAllTabs({ navigation, state }: BottomTabBarProps): void {
	const drawOthers = useEffectEvent(() => {
		for (const [index, { name }] of state.routes.entries()) {
			if (index !== state.index) navigation.preload(name);
		}
	});
	useEffect(() => {
		const timer = setTimeout(drawOthers, headStart);
		return () => clearTimeout(timer);
	}, []);
}
