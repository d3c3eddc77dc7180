import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { OnboardingRoutes, ShellModalRoutes } from '@/navigation/RootRoutes';
import type { ScreenTable } from '@/navigation/ScreenTable';

export const onboardingScreens: ScreenTable<OnboardingRoutes> = {
	OnboardingCompact: { screen: PlaceholderScreen },
};

export const shellModalScreens: ScreenTable<ShellModalRoutes> = {
	NotificationPermission: { screen: PlaceholderScreen },
	NotificationPermissionColor: { screen: PlaceholderScreen },
	ATTPermission: { screen: PlaceholderScreen },
	ATTPermissionColor: { screen: PlaceholderScreen },
};
