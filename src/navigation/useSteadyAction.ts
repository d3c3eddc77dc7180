import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that stays the same and calls the latest `action`. For `useFocusEffect` and
 * `Animated.event`, which start anew when their function changes. `useEffectEvent` only works in
 * React's own effects.
 */
export function useSteadyAction<Values extends unknown[], Result>(
	action: (...values: Values) => Result,
): (...values: Values) => Result {
	const latest = useRef(action);
	useLayoutEffect(() => {
		latest.current = action;
	});
	return useCallback((...values) => latest.current(...values), []);
}
