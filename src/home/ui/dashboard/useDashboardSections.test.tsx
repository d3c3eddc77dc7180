/*
 * Feeds remote section lists to the hook through a simulated device and checks which of them reach
 * its result.
 */
import { WithCache } from '@test/renderScreen';
import { act, renderHook } from '@testing-library/react';
import { Config } from '@/core/config/Config';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { useDashboardSections } from './useDashboardSections';

test('only the first remote settings change the sections while they are shown', async () => {
	const arrive = (...names: string[]) => {
		const dashboard = JSON.stringify(names.map((name) => ({ name })));
		simulatedDevice.set({ remoteValues: { dashboard } });
		// The promise of `act` is returned, so that awaiting `arrive` also waits for the renders
		// that the new values cause.
		return act(Config.refreshRemoteValues);
	};
	const { result } = renderHook(useDashboardSections, { wrapper: WithCache });
	// A function, because `result.current` is replaced at each render and must be read anew.
	const shown = () => result.current.map(({ name }) => name);
	expect(shown()).toContain('hotel_deals');
	await arrive('stories', 'banner_news');
	expect(shown()).toEqual(['stories', 'banner_news']);
	await arrive('shortcuts');
	expect(shown()).toEqual(['stories', 'banner_news']);
});
