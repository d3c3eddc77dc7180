/*
 * Turns the main navigator into a component that starts from the state `useOpening` supplies,
 * follows the theme and reports screens to analytics. Readiness and later state changes run the
 * same callback, which remembers the last name it reported.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { navigationRef } from '@/navigation/navigationRef';
import { NavigationThemeDark, NavigationThemeLight } from '@/ui/theme/navigationThemes';
import { useTheme } from '@/ui/theme/useTheme';
import { MainNavigator } from './navigators/MainNavigator';
import { useOpening } from './start/useOpening';

const Navigation = createStaticNavigation(MainNavigator);

/** All screens. Each that comes on top is reported, but not what happens within it. */
export function AppNavigation() {
	const theme = useTheme();
	const { initialState } = useOpening();
	const reportedScreen = useRef<string>(undefined);

	const reportScreen = () => {
		const name = navigationRef.getCurrentRoute()?.name;
		// Only names are compared, so a second screen of the same name, opened straight after the
		// first, isn't reported.
		if (!name || name === reportedScreen.current) return;
		reportedScreen.current = name;
		AnalyticsHelper.addShowScreenEvent(name);
	};

	return (
		<Navigation
			documentTitle={{ enabled: false }}
			initialState={initialState}
			onReady={reportScreen}
			onStateChange={reportScreen}
			ref={navigationRef}
			theme={theme === 'dark' ? NavigationThemeDark : NavigationThemeLight}
		/>
	);
}
