/*
 * Wraps a screen of one of the four tab stacks in a target for the main stack's Tab route, so that
 * link definitions needn't build the nesting themselves. The shared stack options are spread after
 * the place, so they win over equal keys in it.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type {
	AccountStackRoutes,
	HomeStackRoutes,
	SearchStackRoutes,
	TripsStackRoutes,
} from '@/navigation/RootRoutes';
import type { LinkTarget } from './link';

/**
 * Leaves only the variant with a screen name, so a caller can't pass a place without one.
 */
type ScreenOf<Routes extends object> = Extract<NavigatorScreenParams<Routes>, { screen: string }>;

/** The tab's first screen lies beneath; one that is open already shows what the link asks for. */
const inStack = { initial: false, pop: true } as const;

export const inHomeTab = (place: ScreenOf<HomeStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'FlightsTab', params: { ...place, ...inStack } },
});

export const inSearchTab = (place: ScreenOf<SearchStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'SearchTab', params: { ...place, ...inStack } },
});

export const inTripsTab = (place: ScreenOf<TripsStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'TripsTab', params: { ...place, ...inStack } },
});

export const inAccountTab = (place: ScreenOf<AccountStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'AccountTab', params: { ...place, ...inStack } },
});
