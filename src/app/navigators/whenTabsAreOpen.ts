import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '@/navigation/navigation';
import type { InnerModalRoutes } from '@/navigation/RootRoutes';

const areTabsOpen = () =>
	navigationRef.isReady() && !!navigationRef.getRootState()?.routeNames.includes('Tab');

/** Goes on at once, or as soon as the start and the onboarding are over: nothing else can be opened before. */
export function whenTabsAreOpen(goOn: () => void): void {
	if (areTabsOpen()) {
		goOn();
		return;
	}
	const stop = navigationRef.addListener('state', () => {
		if (!areTabsOpen()) return;
		stop();
		// Whoever else hears of this change should hear of the tabs, not of what opens over them.
		queueMicrotask(goOn);
	});
}

/** Opens a small screen over the app from code that has no screen of its own. */
export function openInnerModal<Name extends keyof InnerModalRoutes>(
	screen: Name,
	params: InnerModalRoutes[Name],
): void {
	whenTabsAreOpen(() =>
		navigationRef.dispatch(CommonActions.navigate('InnerModal', { screen, params })),
	);
}
