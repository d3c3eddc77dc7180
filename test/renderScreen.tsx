import {
	CommonActions,
	createStaticNavigation,
	type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { createContext, type ReactNode, use } from 'react';
import { requestCache } from '@/app/requestCache';
import { navigationRef } from '@/navigation/navigation';
import type { RootRoutes } from '@/navigation/RootRoutes';

/** The app's own request cache, so that tests use its settings. Cleared after each test. */
export const cache = requestCache;
afterEach(() => cache.clear());

/** For hooks and components that use queries: `render(…, { wrapper: WithCache })`. */
export const WithCache = ({ children }: { children: ReactNode }) => (
	<QueryClientProvider client={cache}>{children}</QueryClientProvider>
);

const PartContext = createContext<ReactNode>(null);

const AroundPart = createStaticNavigation(
	createNativeStackNavigator({ screens: { Part: () => use(PartContext) } }),
);

/**
 * For components that also need a screen around them, for example to know whether it has the focus.
 */
export const WithScreen = ({ children }: { children: ReactNode }) => (
	<WithCache>
		<PartContext value={children}>
			<AroundPart />
		</PartContext>
	</WithCache>
);

type Stack = NonNullable<Parameters<typeof createNativeStackNavigator<ParamListBase>>[0]>;

/** Renders the first of these screens. It and `openScreen` can open the others. */
export function renderScreen(screens: NonNullable<Stack['screens']>) {
	const Navigation = createStaticNavigation(createNativeStackNavigator({ screens }));
	return render(<Navigation ref={navigationRef} />, { wrapper: WithCache });
}

/** Opens a screen as the app does, and waits for its first queries. */
export const openScreen = <Name extends keyof RootRoutes>(name: Name, params: RootRoutes[Name]) =>
	act(async () => navigationRef.dispatch(CommonActions.navigate(name, params)));
