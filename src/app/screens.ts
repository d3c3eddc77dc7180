/*
 * Assigns components and navigation options to the routes of the onboarding and of the permission
 * modals. The onboarding screen is imported together with this module, whereas each modal passes
 * lazyScreen a function that imports its module when called.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { OnboardingRoutes, ShellModalRoutes } from '@/navigation/RootRoutes';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { OnboardingCompact } from './onboarding/OnboardingCompact';

export const onboardingScreens: ScreenTable<OnboardingRoutes> = {
	OnboardingCompact: {
		screen: OnboardingCompact,
		options: { animation: 'none', gestureEnabled: false },
	},
};

/**
 * All the modals below share this object, so a change affects each of them. Without the gesture, a
 * swipe can't dismiss them before the user has chosen.
 */
const ownTop = { gestureEnabled: false, headerShown: false };

export const shellModalScreens: ScreenTable<ShellModalRoutes> = {
	NotificationPermission: {
		screen: lazyScreen(
			async () => (await import('./permissions/NotificationPermission')).NotificationPermission,
		),
		options: ownTop,
	},
	NotificationPermissionColor: {
		screen: lazyScreen(
			async () =>
				(await import('./permissions/NotificationPermissionColor')).NotificationPermissionColor,
		),
		options: ownTop,
	},
	ATTPermission: {
		screen: lazyScreen(async () => (await import('./permissions/ATTPermission')).ATTPermission),
		options: ownTop,
	},
	ATTPermissionColor: {
		screen: lazyScreen(
			async () => (await import('./permissions/ATTPermission')).ATTPermissionColor,
		),
		options: ownTop,
	},
};
