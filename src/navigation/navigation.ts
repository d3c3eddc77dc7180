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
import { useEffect, useRef, useSyncExternalStore } from 'react';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { screenLeaves } from '@/platform/screen/aboveApp';
import type { InnerModalRoutes, MainRoutes, RootRoutes } from './RootRoutes';
import { useSteadyAction } from './useSteadyAction';

/** The app's navigation container, for code outside of screens. Screens use `useAppNavigation`. */
export const navigationRef = createNavigationContainerRef<MainRoutes>();

type AppNavigation = NativeStackNavigationProp<RootRoutes>;

export function useAppNavigation(): AppNavigation {
	return useNavigation<AppNavigation>();
}

/** Opens the search form in its tab and closes the screens above the tabs. */
export function useOpenSearchTab() {
	const navigation = useAppNavigation();
	return (viewType: SuggestionsViewType) => {
		const search = { screen: 'Search', params: { viewType }, pop: true } as const;
		navigation.navigate('Tab', { screen: 'SearchTab', params: search }, { pop: true });
	};
}

type AnyState = NavigationState | PartialState<NavigationState>;

/** Position of a route in one of the navigators around it. */
interface RoutePlace {
	navigator: NavigationState;
	index: number;
}

/** The positions of a route and its parents, innermost first. Empty if the route isn't open. */
function findRoute(state: AnyState | undefined, key: string): RoutePlace[] {
	// A navigator that hasn't rendered yet has no open screens.
	if (state?.stale !== false) return [];
	for (const [index, route] of state.routes.entries()) {
		const place = { navigator: state, index };
		if (route.key === key) return [place];
		const inner = findRoute(route.state, key);
		if (inner.length > 0) return [...inner, place];
	}
	return [];
}

/** Whether the route is still open, visible or not. */
export function isScreenOpen(routeKey: string): boolean {
	return navigationRef.isReady() && findRoute(navigationRef.getRootState(), routeKey).length > 0;
}

/** A popup leaves the screen below it in view. */
const isOnShow = ({ navigator, index }: RoutePlace) =>
	index ===
	navigator.routes.findLastIndex(
		({ name }, place) => place <= navigator.index && name !== 'PubSubModal',
	);

/** Whether the user sees this screen, if only behind a popup, which takes the focus. */
export function useIsOnShow(): boolean {
	const { key } = useRoute();
	return useSyncExternalStore(
		(listen) => navigationRef.addListener('state', listen),
		() => isScreenOpen(key) && findRoute(navigationRef.getRootState(), key).every(isOnShow),
	);
}

/**
 * Removes exactly this route, even if a popup or another screen is above it. If it is the only
 * route of its stack, the stack is removed. Does nothing if the route has already been closed.
 * Screens use `useCloseScreen`.
 */
export function closeScreen(routeKey: string): void {
	if (!navigationRef.isReady()) return;
	const places = findRoute(navigationRef.getRootState(), routeKey);
	const place = places.find(({ navigator }) => {
		return navigator.type === 'stack' && navigator.routes.length > 1;
	});
	// The first route contains the tabs and can't be closed.
	if (!place || (place === places.at(-1) && place.index === 0)) return;
	navigationRef.dispatch(removal(place.navigator, place.index));
	// Above the tabs, the outermost navigator has only modal screens.
	if (place === places.at(-1)) screenLeaves(routeKey);
}

function removal(navigator: RoutePlace['navigator'], index: number) {
	const target = navigator.key;
	const source = navigator.routes[index]?.key;
	// A stack never pops its first route.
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

/**
 * Closes all screens above this one, except for the sign-in, which closes itself when it is done.
 */
export function closeScreensOver(routeKey: string): void {
	const places = navigationRef.isReady() ? findRoute(navigationRef.getRootState(), routeKey) : [];
	const above = places.flatMap(({ navigator, index }) =>
		navigator.type === 'stack' ? navigator.routes.slice(index + 1) : [],
	);
	for (const { key, name } of above.flatMap(screensIn)) {
		if (name !== 'Auth' && name !== 'ActivateAccount') closeScreen(key);
	}
}

/**
 * Closes this screen's route and no other, even if another screen is above it. Returns whether the
 * screen was still open, because it also gets taps and replies while it slides out.
 */
export function useCloseScreen(): () => boolean {
	const { key } = useRoute();
	return () => {
		const wasOpen = isScreenOpen(key);
		closeScreen(key);
		return wasOpen;
	};
}

/** Replaces this small screen by another one. */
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

/** Closes the whole stack that contains the screen, as at the end of a booking. */
export function closeFlow(routeKey: string): void {
	const [, flow] = navigationRef.isReady() ? findRoute(navigationRef.getRootState(), routeKey) : [];
	const route = flow?.navigator.routes[flow.index];
	if (route) closeScreen(route.key);
}

/**
 * Refreshes a screen each time it gets the focus, except right after its first render, when it
 * loads by itself. Tabs render before they are first opened, so their data may be old by then.
 */
export function useRefreshOnFocus(refresh: () => void) {
	const isNew = useRef(true);
	const onFocus = useSteadyAction(() => {
		if (!isNew.current) refresh();
	});
	useFocusEffect(onFocus);
	// Runs after the first focus of a screen that is shown at once.
	useEffect(() => {
		isNew.current = false;
	}, []);
}
