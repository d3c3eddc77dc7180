import { navigationRef } from '@/navigation/navigationRef';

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
