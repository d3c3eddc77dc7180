import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import type { InnerModalRoutes } from '@/navigation/RootRoutes';
import { appearance } from '@/platform/screen/appearance';
import { statusBar } from '@/platform/screen/statusBar';
import { getTheme, Roles, type ThemeName } from '@/ui/theme/theme';

/** These screens set their own status bar. */
const routesWithOwnBar = new Set<string>([
	'Feedback',
	'Map',
	'NotificationPermission',
	'NotificationPermissionColor',
	'Promotions',
	'Rewards',
	'RewardsLanding',
	'TikTokViews',
] satisfies (keyof InnerModalRoutes)[]);

/** True where the app sets the status bar itself; elsewhere it is an option of each screen. */
export const hasSeparateStatusBar = DeviceProfile.isAndroid && !drawsBeneathBars();

const look = (theme: ThemeName) =>
	({
		background: Roles[theme].surface,
		content: theme === 'dark' ? 'light' : 'dark',
	}) as const;

type Screen = { route: { name: string; key: string } };

export function statusBarOptions({ route, theme }: Screen & { theme: Theme }) {
	if (DeviceProfile.isIOS || hasSeparateStatusBar || routesWithOwnBar.has(route.name)) return {};
	const { background, content } = look(theme.dark ? 'dark' : 'light');
	return {
		statusBarAnimation: 'none',
		statusBarBackgroundColor: background,
		statusBarStyle: content,
	} satisfies NativeStackNavigationOptions;
}

/** Functions that restore the previous status bar, by route key. */
const shownBars = new Map<string, () => void>();

/** Sets a screen's status bar while the screen is in front, also when the phone turns dark. */
export function statusBarListeners({ route: { name, key } }: Screen) {
	if (!hasSeparateStatusBar || routesWithOwnBar.has(name)) return {};
	const hide = () => {
		shownBars.get(key)?.();
		shownBars.delete(key);
	};
	const show = () => {
		hide();
		const restore = statusBar.push(look(getTheme()));
		const stopFollowing = appearance.subscribe(show);
		shownBars.set(key, () => {
			stopFollowing();
			restore();
		});
	};
	return { focus: show, blur: hide, beforeRemove: hide };
}
