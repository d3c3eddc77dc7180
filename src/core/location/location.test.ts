/*
 * Runs the location code on a simulated device with a mocked backend and fake timers, so that
 * delays and the minute of freshness can be stepped through. Each test calls `start`, which loads
 * the modules anew and records the airport code at every change of the stored value. The code
 * tells which request supplied the value: IPA without a position, GPS for high accuracy, FST for a
 * rough one.
 */
import type { SimulatedDevice } from '@/platform/browser/simulatedDevice';
import { LocationSource } from './LocationValue';

/** Starts the app anew on such a device. The backend's airport depends on how it is asked. */
async function start(device: Partial<SimulatedDevice>) {
	// `LocationObserver` keeps its store and the time of the last update at module level. The
	// modules are therefore dropped here and imported dynamically below; a static import would
	// carry values over to the next test.
	jest.resetModules();
	localStorage.clear();
	const { simulatedDevice } = await import('@/platform/browser/simulatedDevice');
	simulatedDevice.reset();
	simulatedDevice.set(device);
	const { Router } = await import('@/core/backend/Router');
	// The null name and city make the observer fall back to the code and to an empty string.
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (_, position) => {
		const src = !position ? 'IPA' : position.enableHighAccuracy ? 'GPS' : 'FST';
		return { success: true, src, name: null, city: null };
	});
	const { LocationObserver } = await import('./LocationObserver');
	const { Geolocation } = await import('./Geolocation');
	const { journal } = await import('@/platform/journal');
	const prompts = () => journal.read('permissions', 'request').length;
	const found: (string | undefined)[] = [];
	LocationObserver.subscribe(() => found.push(LocationObserver.getCurrentValue()?.airport.src));
	return { Geolocation, LocationObserver, found, prompts, simulatedDevice };
}

const position = {
	source: 'simulated',
	latitude: 1,
	longitude: 2,
	accuracy: 3,
	errorCode: 0,
} as const;

// The freshness check reads `Date.now()`, which the fake timers move along with the timeouts.
beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }));

test('no rough position is requested when the accurate one is fast', async () => {
	const { found, LocationObserver } = await start({ position: { ...position, delay: 1_000 } });

	await LocationObserver.refreshIfNeeded();
	// The accurate position arrives after 1 s, before the 3 s of patience are over, so the timer
	// for the rough request is cleared.
	await jest.advanceTimersByTimeAsync(10_000);

	expect(found).toEqual(['IPA', 'GPS']);
	expect(LocationObserver.getCurrentValue()).toMatchObject({
		source: LocationSource.GEO_ACCURATE,
		airport: { nearest: true, latitude: 1, longitude: 2, name: 'GPS', city: '' },
	});
});

test('a rough position is used until a slow accurate one arrives, also after a journey', async () => {
	const { found, LocationObserver, simulatedDevice } = await start({});

	for (const _place of ['New York', 'Tokyo']) {
		simulatedDevice.set({ position: { ...position, delay: 5_000 } });
		await LocationObserver.refreshIfNeeded();
		// Lets the accurate request reach the device while the delay is still 5 s. The shorter
		// delay set next then applies to the rough request, which starts at 3 s and overtakes it.
		await jest.advanceTimersByTimeAsync(1);
		simulatedDevice.set({ position: { ...position, delay: 100 } });
		await jest.advanceTimersByTimeAsync(100_000);
	}

	// On the second round the stored GPS value is the outdated one, so even a rough position
	// replaces it. The IP address ranks lower and isn't a position, so no second IPA appears.
	expect(found).toEqual(['IPA', 'FST', 'GPS', 'FST', 'GPS']);
});

test('a position is kept for a minute and not replaced by the IP address', async () => {
	const { found, LocationObserver } = await start({ position: { ...position, delay: 0 } });
	await LocationObserver.refreshIfNeeded();
	// A value that is exactly 60,000 ms old still counts as fresh.
	await jest.advanceTimersByTimeAsync(60_000);
	await LocationObserver.refreshIfNeeded();
	expect(found).toEqual(['IPA', 'GPS']);

	await jest.advanceTimersByTimeAsync(1_000);
	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(1_000);
	// The refresh offers the IP airport too, but it loses to the stored position. Storing GPS
	// again notifies the listeners although the code is the same, hence the second entry.
	expect(found).toEqual(['IPA', 'GPS', 'GPS']);
});

test('after a refusal the location can only be allowed in the system settings', async () => {
	const { found, Geolocation, LocationObserver, prompts, simulatedDevice } = await start({
		locationAnswer: 'blocked',
		position: { ...position, delay: 0 },
	});
	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(10_000);
	expect(found).toEqual(['IPA']);

	expect(await Geolocation.requestLocationPermission()).toBe(false);
	// Stands for a change in the system settings: the next call finds it by checking the status,
	// without a prompt.
	simulatedDevice.set({ locationPermission: 'granted' });
	expect(await Geolocation.requestLocationPermission()).toBe(true);
	expect(prompts()).toBe(1);
});

test('a device in power-saving mode is asked for less accuracy', async () => {
	const { Geolocation } = await start({
		isHighAccuracyLocationMode: false,
		position: { ...position, delay: 0 },
	});
	const { journal } = await import('@/platform/journal');
	// Not awaited yet, because the simulated answer needs the timers to advance first.
	const reading = Geolocation.getCurrentPosition(Geolocation.Options.accurate);
	await jest.advanceTimersByTimeAsync(0);

	// The result repeats the accuracy that was requested, while the journal shows the lower one
	// that the device was asked for.
	expect(await reading).toEqual({ lat: 1, lng: 2, accuracy: 3, enableHighAccuracy: true });
	expect(journal.read('position')[0]?.args).toMatchObject({ enableHighAccuracy: false });
});
