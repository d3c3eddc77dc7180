import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '@/navigation/navigation';
import type { InnerModalRoutes } from '@/navigation/RootRoutes';
import { whenUncovered } from '@/platform/screen/aboveApp';

const areTabsOpen = () =>
	navigationRef.isReady() && !!navigationRef.getRootState()?.routeNames.includes('Tab');

/** Runs `goOn` once the start and the onboarding are over: no screen can open before. */
export function whenTabsAreOpen(goOn: () => void): void {
	if (areTabsOpen()) {
		goOn();
		return;
	}
	const stop = navigationRef.addListener('state', () => {
		if (!areTabsOpen()) return;
		stop();
		// Let the other listeners handle the opened tabs before another screen opens.
		queueMicrotask(goOn);
	});
}

/** Opens a small screen above the app, for code outside of screens. */
export function openInnerModal<Name extends keyof InnerModalRoutes>(
	screen: Name,
	params: InnerModalRoutes[Name],
): void {
	whenTabsAreOpen(() =>
		whenUncovered(() =>
			navigationRef.dispatch(CommonActions.navigate('InnerModal', { screen, params })),
		),
	);
}
