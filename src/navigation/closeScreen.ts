import { CommonActions, StackActions } from '@react-navigation/native';
import { findRoute, type RoutePlace } from './findRoute';
import { navigationRef } from './navigationRef';

/**
 * Removes exactly this route, wherever it stands: a popup or another screen may lie above it by now.
 * When it is all that its stack holds, the stack goes. Does nothing for a route that has gone already,
 * so it may be called late; screens get it from `useCloseScreen`.
 */
export function closeScreen(routeKey: string): void {
	if (!navigationRef.isReady()) return;
	const places = findRoute(navigationRef.getRootState(), routeKey);
	const place = places.find(({ navigator }) => {
		return navigator.type === 'stack' && navigator.routes.length > 1;
	});
	// The very first route holds the tabs: without it there is nothing to return to.
	if (!place || (place === places.at(-1) && place.index === 0)) return;
	navigationRef.dispatch(removal(place.navigator, place.index));
}

function removal(navigator: RoutePlace['navigator'], index: number) {
	const target = navigator.key;
	const source = navigator.routes[index]?.key;
	// The stack itself never pops its first route.
	return index > 0
		? { ...StackActions.pop(), source, target }
		: {
				...CommonActions.reset({
					...navigator,
					index: navigator.index - 1,
					routes: navigator.routes.slice(1),
				}),
				target,
			};
}
