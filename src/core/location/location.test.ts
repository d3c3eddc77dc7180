import type { SimulatedDevice } from '@/platform/simulatedDevice';
import { LocationSource } from './LocationValue';

/** A freshly started app on a device of this kind, which the backend places at airports by how it asks. */
async function start(device: Partial<SimulatedDevice>) {
	jest.resetModules();
	localStorage.clear();
	const { simulatedDevice } = await import('@/platform/simulatedDevice');
	simulatedDevice.reset();
	simulatedDevice.set(device);
	const { Router } = await import('@/core/backend/Router');
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (_, position) => {
		const src = !position ? 'IPA' : position.enableHighAccuracy ? 'GPS' : 'FST';
		return { success: true, src };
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

beforeEach(() => jest.useFakeTimers({ now: 1_000_000 }));

test('a quick accurate position makes the rough one unnecessary', async () => {
	const { found, LocationObserver } = await start({ position: { ...position, delay: 1_000 } });

	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(10_000);

	expect(found).toEqual(['IPA', 'GPS']);
	expect(LocationObserver.getCurrentValue()).toMatchObject({
		source: LocationSource.GEO_ACCURATE,
		airport: { nearest: true, latitude: 1, longitude: 2 },
	});
});

test('a slow accurate position is bridged by a rough one', async () => {
	const { found, LocationObserver, simulatedDevice } = await start({
		position: { ...position, delay: 5_000 },
	});

	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(1);
	simulatedDevice.set({ position: { ...position, delay: 100 } });
	await jest.advanceTimersByTimeAsync(10_000);

	expect(found).toEqual(['IPA', 'FST', 'GPS']);
});

test('a position holds for a minute and is not replaced by the network address', async () => {
	const { found, LocationObserver } = await start({ position: { ...position, delay: 0 } });
	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(60_000);
	await LocationObserver.refreshIfNeeded();
	expect(found).toEqual(['IPA', 'GPS']);

	await jest.advanceTimersByTimeAsync(1_000);
	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(1_000);
	expect(found).toEqual(['IPA', 'GPS', 'GPS']);
});

test('after a refusal only the system settings can bring the location back', async () => {
	const { found, Geolocation, LocationObserver, prompts, simulatedDevice } = await start({
		locationAnswer: 'blocked',
		position: { ...position, delay: 0 },
	});
	await LocationObserver.refreshIfNeeded();
	await jest.advanceTimersByTimeAsync(10_000);
	expect(found).toEqual(['IPA']);

	expect(await Geolocation.requestLocationPermission()).toBe(false);
	simulatedDevice.set({ locationPermission: 'granted' });
	expect(await Geolocation.requestLocationPermission()).toBe(true);
	expect(prompts()).toBe(1);
});

test('a device that saves power is asked for less than was wanted', async () => {
	const { Geolocation } = await start({
		isHighAccuracyLocationMode: false,
		position: { ...position, delay: 0 },
	});
	const { journal } = await import('@/platform/journal');
	const reading = Geolocation.getCurrentPosition(Geolocation.Options.accurate);
	await jest.advanceTimersByTimeAsync(0);

	expect(await reading).toEqual({ lat: 1, lng: 2, accuracy: 3, enableHighAccuracy: true });
	expect(journal.read('position')[0]?.args).toMatchObject({ enableHighAccuracy: false });
});
