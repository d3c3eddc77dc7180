import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;

/** Where a route stands in one of the navigators around it. */
export interface RoutePlace {
	navigator: NavigationState;
	index: number;
}

/** The places of a route and of the routes around it, its own first; none when it isn't open. */
export function findRoute(state: AnyState | undefined, key: string): RoutePlace[] {
	// A navigator that hasn't been drawn yet holds no open screen.
	if (state?.stale !== false) return [];
	for (const [index, route] of state.routes.entries()) {
		const place = { navigator: state, index };
		if (route.key === key) return [place];
		const inner = findRoute(route.state, key);
		if (inner.length > 0) return [...inner, place];
	}
	return [];
}
