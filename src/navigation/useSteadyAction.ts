import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Gives the same function at each drawing, and it does what the last one says. For `useFocusEffect` and
 * `Animated.event`, which begin anew with another function: `useEffectEvent` serves only React's own effects.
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
