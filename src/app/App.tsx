import { createStaticNavigation } from '@react-navigation/native';
import { lazy, Suspense, useEffect, useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { navigationRef } from '@/navigation/navigation';
import { loadScreen, offerScreens } from '@/navigation/preloadScreen';
import { pageAddress } from '@/platform/page';
import { focusScreen } from '@/platform/screen/screenFocus';
import { splash } from '@/platform/screen/splash';
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary';
import { NavigationThemeDark, NavigationThemeLight } from '@/ui/theme/navigationOptions';
import { useTheme } from '@/ui/theme/theme';
import { CatchAllErrorsView } from './faults/CatchAllErrorsView';
import { MainNavigator } from './navigators/MainNavigator';
import { Providers } from './Providers';
import { start } from './start/start';
import { useOpening } from './start/useOpening';

// The development server shows the widget gallery at `?gallery`.
const Screens =
	__DEV__ && /[?&]gallery/.test(pageAddress)
		? lazy(async () => ({ default: (await import('./GalleryNavigation')).GalleryNavigation }))
		: AppNavigation;

/** The whole app. */
export function App() {
	useEffect(start, []);
	const isStarted = useOpening(({ isOnboarding }) => isOnboarding !== undefined);
	return (
		isStarted && (
			<Providers>
				<StartedApp />
			</Providers>
		)
	);
}

function StartedApp() {
	useEffect(() => {
		hideSplash().catch(() => {});
	}, []);
	return (
		<ErrorBoundary FallbackComponent={CatchAllErrorsView}>
			<Suspense>
				<Screens />
			</Suspense>
		</ErrorBoundary>
	);
}

/** Milliseconds. After that, people can use the tabs while the first screen is still loading. */
const LONGEST_SPLASH = 5_000;

/** The splash screen stays until the first screen is drawn, or an apology for a crash. */
async function hideSplash() {
	const first = navigationRef.isReady() && navigationRef.getCurrentRoute();
	const tooLate = new Promise((resolve) => setTimeout(resolve, LONGEST_SPLASH));
	if (first) await Promise.race([loadScreen(first.name), tooLate]);
	await splash.hide();
}

const Navigation = createStaticNavigation(MainNavigator);
offerScreens(MainNavigator.config);

/** All screens. Reports each new top-level screen, but not changes inside it, and focuses it. */
function AppNavigation() {
	const theme = useTheme();
	const { initialState } = useOpening();
	const shownScreen = useRef<{ key: string; name: string }>(undefined);
	const didShowScreen = () => {
		const [screen, before] = [navigationRef.getCurrentRoute(), shownScreen.current];
		if (!screen || screen.key === before?.key) return;
		shownScreen.current = screen;
		if (screen.name !== before?.name) AnalyticsHelper.addShowScreenEvent(screen.name);
		if (before) focusScreen();
	};

	return (
		<Navigation
			documentTitle={{ enabled: false }}
			initialState={initialState}
			onReady={didShowScreen}
			onStateChange={didShowScreen}
			ref={navigationRef}
			theme={theme === 'dark' ? NavigationThemeDark : NavigationThemeLight}
		/>
	);
}
