/*
 * Checks how long cache entries live, in which order writes and removals take effect, and what
 * happens when the store fails. `set` isn't awaited, but a later `get` waits for its turn and so
 * sees the finished write.
 */
import { setErrorReporter } from '@/core/errors';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { Cache } from './Cache';

const minutes = (count: number) => count * 60 * 1000;

beforeEach(() => {
	jest.useFakeTimers({ now: 0 });
	simulatedDevice.reset();
});

test('an entry lasts its time, counted from the last write', async () => {
	Cache.set('prices', 'a', 'old', 0.5 * Cache.HOUR);
	jest.setSystemTime(minutes(29));
	expect(await Cache.get('prices', 'a')).toBe('old');

	// Written at minute 29 for 30 minutes, so it ends at minute 59. That exact moment still counts
	// as valid; a millisecond later doesn't.
	Cache.set('prices', 'a', 'new', 0.5 * Cache.HOUR);
	jest.setSystemTime(minutes(59));
	expect(await Cache.get('prices', 'a')).toBe('new');
	jest.setSystemTime(minutes(59) + 1);
	expect(await Cache.get('prices', 'a')).toBeNull();
});

test('entries survive a restart; a removal right after the write holds', async () => {
	Cache.set('airlines', 'kept', 'text');
	Cache.set('airlines', 'removed', 'text');
	await Cache.clear('airlines', 'removed');

	// A fresh module has an empty memory and no expiry times, so both must come from the store, as
	// after a restart.
	jest.resetModules();
	jest.setSystemTime(minutes(1));
	const { Cache: next } = await import('./Cache');

	expect(await next.get('airlines', 'kept')).toBe('text');
	expect(await next.get('airlines', 'removed')).toBeNull();
});

test('keeps a thousand entries and drops the oldest', async () => {
	// Writes 1001 entries, one above the limit, so just the first one has to go.
	for (let id = 0; id <= 1000; id++) Cache.set('many', `${id}`, 'text');

	expect(await Cache.get('many', '0')).toBeNull();
	expect(await Cache.get('many', '1')).toBe('text');
	expect(Object.keys(localStorage).filter((key) => key.includes('many:'))).toHaveLength(1000);
});

test('a failed read is reported and returns null; a failed write is ignored', async () => {
	const report = jest.fn();
	setErrorReporter(report);
	Cache.set('prices', 'b', 'before');
	await Cache.get('prices', 'b');

	simulatedDevice.set({ failing: ['asyncStore'] });
	Cache.set('prices', 'b', 'after');
	// The store is written before the memory, so the failed write left the old text in both.
	expect(await Cache.get('prices', 'b')).toBe('before');
	expect(report).not.toHaveBeenCalled();

	jest.resetModules();
	const { Cache: next } = await import('./Cache');
	const errors = await import('@/core/errors');
	errors.setErrorReporter(report);
	expect(await next.get('prices', 'b')).toBeNull();
	expect(report).toHaveBeenCalledWith('Cache.get', expect.any(Error));
});
