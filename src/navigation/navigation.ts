import {
	CommonActions,
	createNavigationContainerRef,
	type NavigationState,
	type PartialState,
	StackActions,
	useFocusEffect,
	useNavigation,
	useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { InnerModalRoutes, MainRoutes, RootRoutes } from './RootRoutes';
import { useSteadyAction } from './useSteadyAction';

/** The app's one navigation container, for code that runs without a screen. Screens use `useAppNavigation`. */
export const navigationRef = createNavigationContainerRef<MainRoutes>();

type AppNavigation = NativeStackNavigationProp<RootRoutes>;

export function useAppNavigation(): AppNavigation {
	return useNavigation<AppNavigation>();
}

/** Shows the search form in its own tab. What lies above the tabs closes. */
export function useOpenSearchTab() {
	const navigation = useAppNavigation();
	return (viewType: SuggestionsViewType) => {
		const search = { screen: 'Search', params: { viewType }, pop: true } as const;
		navigation.navigate('Tab', { screen: 'SearchTab', params: search }, { pop: true });
	};
}

type AnyState = NavigationState | PartialState<NavigationState>;

/** Where a route stands in one of the navigators around it. */
interface RoutePlace {
	navigator: NavigationState;
	index: number;
}

/** The places of a route and of the routes around it, its own first; none when it isn't open. */
function findRoute(state: AnyState | undefined, key: string): RoutePlace[] {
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

/** Whether the route is still there, on show or covered by others. */
export function isScreenOpen(routeKey: string): boolean {
	return navigationRef.isReady() && findRoute(navigationRef.getRootState(), routeKey).length > 0;
}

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

type OpenRoute = { key: string; name: string; state?: AnyState };

const screensIn = (route: OpenRoute): OpenRoute[] =>
	route.state?.stale === false ? route.state.routes.flatMap(screensIn) : [route];

/** Closes all that lies over a screen, but for a sign-in: that is still at work and closes itself. */
export function closeScreensOver(routeKey: string): void {
	const places = navigationRef.isReady() ? findRoute(navigationRef.getRootState(), routeKey) : [];
	const above = places.flatMap(({ navigator, index }) =>
		navigator.type === 'stack' ? navigator.routes.slice(index + 1) : [],
	);
	for (const { key, name } of above.flatMap(screensIn)) {
		if (name !== 'Auth' && name !== 'ActivateAccount') closeScreen(key);
	}
}

/** "Go back" of a screen: takes away its own route and nothing else, also when something lies above it. */
export function useCloseScreen(): () => void {
	const { key } = useRoute();
	return () => closeScreen(key);
}

/** Puts another small screen in the place of this one. */
export function replaceScreen<Name extends keyof InnerModalRoutes>(
	routeKey: string,
	name: Name,
	params: InnerModalRoutes[Name],
): void {
	const [place] = findRoute(navigationRef.getRootState(), routeKey);
	if (!place) return;
	navigationRef.dispatch({
		...StackActions.replace(name, params),
		source: routeKey,
		target: place.navigator.key,
	});
}

/** Takes away the whole stack that a screen stands in, as the end of a booking does. */
export function closeFlow(routeKey: string): void {
	const [, flow] = navigationRef.isReady() ? findRoute(navigationRef.getRootState(), routeKey) : [];
	const route = flow?.navigator.routes[flow.index];
	if (route) closeScreen(route.key);
}

/**
 * Refreshes a screen each time the user comes to it, unless it is only just loading by itself. Tabs are drawn
 * before they are first opened: what they have read by then may be old.
 */
export function useRefreshOnFocus(refresh: () => void) {
	const isNew = useRef(true);
	const onFocus = useSteadyAction(() => {
		if (!isNew.current) refresh();
	});
	useFocusEffect(onFocus);
	// Comes after the first focus of a screen that is shown at once.
	useEffect(() => {
		isNew.current = false;
	}, []);
}
