import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import type { ScreenTable } from '@/navigation/ScreenTable';

export const shellModalScreens: ScreenTable<ShellModalRoutes> = {
	NotificationPermission: { screen: PlaceholderScreen },
	NotificationPermissionColor: { screen: PlaceholderScreen },
	ATTPermission: { screen: PlaceholderScreen },
	ATTPermissionColor: { screen: PlaceholderScreen },
};
