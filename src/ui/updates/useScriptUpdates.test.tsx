/*
 * Runs useCodePush against a faked sync, whose captured options let the tests play the updater and
 * send statuses, progress or a failure. The real updateScripts runs in between, so reading the
 * stored deployment and handling errors are covered too.
 */
import { act, renderHook } from '@testing-library/react';
import type { UpdateOptions } from '@/platform/contracts/ScriptUpdates';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import { asyncStore } from '@/platform/storage/asyncStore';
import { useCodePush } from './useScriptUpdates';

const sync = jest.spyOn(scriptUpdates, 'sync');

/**
 * Starts the update check on a device with this stored deployment; it then waits for its next
 * event.
 */
async function check(storedKey?: string) {
	await asyncStore.removeItem('APPCENTER_DEPLOYMENT_ID');
	// The store holds JSON, so a key needs its own quotes: "staging" inside the string.
	if (storedKey) await asyncStore.setItem('APPCENTER_DEPLOYMENT_ID', storedKey);
	let options: UpdateOptions | undefined;
	let fail = () => {};
	sync.mockImplementation((given) => {
		options = given;
		// Stays pending until fail() rejects it, like a sync still under way.
		return new Promise((_, reject) => {
			fail = () => reject(new Error('No connection'));
		});
	});
	const { result } = renderHook(useCodePush);
	// Lets the asynchronous read of the deployment finish; sync is called only after it, and
	// options would still be undefined.
	await act(async () => {});
	// Both are functions, because fail is replaced when sync runs and result.current with each
	// render.
	return { options, fail: () => fail(), state: () => result.current };
}

test.each([
	['the usual one', undefined, { install: 'onNextSuspend', minimumBackgroundTime: 30 }, 0],
	["a tester's", '"staging"', { deploymentKey: 'staging', install: 'immediately' }, 0],
	['an unreadable one', '{', { install: 'onNextSuspend', minimumBackgroundTime: 30 }, 1],
])('updates come from the chosen deployment: %s', async (_, storedKey, expected, reports) => {
	expect((await check(storedKey)).options).toMatchObject(expected);
	expect(console.warn).toHaveBeenCalledTimes(reports);
	// Otherwise the warning of one case would count in the next.
	jest.mocked(console.warn).mockClear();
});

test('a download is shown until its last byte or its failure', async () => {
	const { options, fail, state } = await check();
	act(() => options?.onStatus('downloading'));
	act(() => options?.onProgress?.(50, 100));
	expect(state()).toEqual({ downloadingUpdate: true, isUpdateReady: false });
	// Equal byte counts end the download before any "installed" arrives.
	act(() => options?.onProgress?.(100, 100));
	expect(state().downloadingUpdate).toBe(false);
	act(() => options?.onStatus('installed'));
	expect(state()).toEqual({ downloadingUpdate: false, isUpdateReady: true });

	act(() => options?.onStatus('downloading'));
	// The rejection reaches the hook as the status "unknownError", which isn't "downloading".
	await act(async () => fail());
	expect(state().downloadingUpdate).toBe(false);
});
