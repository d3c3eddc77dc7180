/*
 * Tests the phone's update logic against a fake of the updates package. The code looks for the
 * package and keeps its pending state at module level, so start resets the modules, registers the
 * fake and only then imports the code; each call is thus a fresh start of the app. The tests then
 * call sync and restart or change the app's state, and compare the statuses, the reloads and the
 * header.
 */
import type { UpdateStatus } from '../contracts/ScriptUpdates';

type Found = 'nothing' | 'an update' | 'no connection';

/** Starts the app with what its server has. Null: built without updates. */
async function start(found: Found | null, runningKey?: string, isEmergencyLaunch = false) {
	jest.resetModules();
	jest.useFakeTimers();
	const reload = jest.fn(async () => {});
	/** Names the deployment whose scripts the package starts next; null for the build's own. */
	let header = isEmergencyLaunch ? 'staging' : null;
	// Null stays null, which is what requireOptionalNativeModule gives when the module is absent.
	const updates = found && {
		isEnabled: true,
		isEmergencyLaunch,
		manifestString: JSON.stringify(runningKey ? { metadata: { deploymentKey: runningKey } } : {}),
		// Remembers only the channel name. Null, which drops the override, leads back to the
		// build's own scripts.
		setUpdateRequestHeadersOverride(headers: Record<string, string> | null) {
			header = headers?.['expo-channel-name'] ?? null;
		},
		async checkForUpdateAsync() {
			// By now sync has reported 'checking' and set the header, so the test can see whether
			// the header is put back.
			if (found === 'no connection') throw new Error('Offline');
			return { isAvailable: found === 'an update' };
		},
		addListener: () => ({ remove() {} }),
		fetchUpdateAsync: async () => {},
		// After such a start, the package can't.
		reload: isEmergencyLaunch ? async () => {} : reload,
	};
	// Unlike jest.mock, doMock isn't lifted to the top, so its factory can use the values of this
	// start.
	jest.doMock('expo', () => ({
		requireOptionalNativeModule: () => updates,
		reloadAppAsync: reload,
	}));
	// Imported after the reset, so that it is the same instance of React Native that the code
	// under test gets.
	const { AppState } = await import('react-native');
	const { scriptUpdates } = await import('./scriptUpdates');
	const statuses: UpdateStatus[] = [];
	const onStatus = (status: UpdateStatus) => statuses.push(status);
	// Tells every recorded listener the new state, as the system does when the app leaves or comes
	// back.
	const change = (state: 'active' | 'background') => {
		for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
	};
	return { scriptUpdates, statuses, onStatus, change, reload, header: () => header };
}

test('a build without updates asks nobody, and can restart', async () => {
	const { scriptUpdates, statuses, onStatus, reload } = await start(null);
	await scriptUpdates.sync({ install: 'immediately', onStatus });
	expect(statuses).toEqual(['upToDate']);
	scriptUpdates.allowRestarts();
	// Nothing was installed, so 'immediately' left no restart waiting that the permission could
	// release.
	expect(reload).not.toHaveBeenCalled();
	scriptUpdates.restart('always');
	expect(reload).toHaveBeenCalledTimes(1);
});

test('an update starts when the app comes back after its pause, but not under the page of a link', async () => {
	const { scriptUpdates, onStatus, change, reload } = await start('an update');
	scriptUpdates.allowRestarts();
	await scriptUpdates.sync({ install: 'onNextSuspend', minimumBackgroundTime: 30, onStatus });
	const leaveFor = (seconds: number) => {
		change('background');
		jest.advanceTimersByTime(seconds * 1000);
		change('active');
	};
	// 20 seconds are fewer than the 30 that sync was given, so neither this return nor the long
	// waits after it restart the app.
	leaveFor(20);
	jest.advanceTimersByTime(60_000);
	change('active');
	jest.advanceTimersByTime(60_000);
	expect(reload).not.toHaveBeenCalled();

	// 30 seconds are enough, but restarts are disallowed right after the return, before any timer
	// has run.
	leaveFor(30);
	scriptUpdates.disallowRestarts();
	jest.advanceTimersByTime(60_000);
	expect(reload).not.toHaveBeenCalled();

	// Without a minimum the shortest pause counts, and the restart comes within two seconds of the
	// return.
	const other = await start('an update');
	other.scriptUpdates.allowRestarts();
	await other.scriptUpdates.sync({ install: 'onNextSuspend', onStatus });
	other.change('background');
	other.change('active');
	jest.advanceTimersByTime(2000);
	expect(other.reload).toHaveBeenCalledTimes(1);
});

test('a start for which the package found no scripts can restart, and the next one finds some', async () => {
	// The empty key gives a manifest without metadata. On import the code clears the 'staging'
	// header and does without the package, so sync reports only 'upToDate' although an update
	// exists.
	const { scriptUpdates, statuses, onStatus, reload, header } = await start('an update', '', true);
	await scriptUpdates.sync({ deploymentKey: 'staging', install: 'immediately', onStatus });
	expect([statuses, header()]).toEqual([['upToDate'], null]);
	scriptUpdates.allowRestarts();
	expect(reload).not.toHaveBeenCalled();
	scriptUpdates.restart('always');
	// The fake's own reload does nothing after such a start, so this call must have come through
	// reloadAppAsync.
	expect(reload).toHaveBeenCalledTimes(1);
});

// With the header of a deployment from which it has no scripts, the package starts without its
// protection against updates that crash.
test.each<[string, Found, string | undefined, string | undefined, UpdateStatus, string | null]>([
	['a traveller', 'an update', undefined, undefined, 'installed', null],
	['a traveller who is up to date', 'nothing', 'production', undefined, 'upToDate', null],
	['a tester', 'an update', undefined, 'staging', 'installed', 'staging'],
	['a tester who is up to date', 'nothing', 'staging', 'staging', 'upToDate', 'staging'],
	['a tester of nothing', 'nothing', undefined, 'staging', 'upToDate', null],
	['a tester without a connection', 'no connection', undefined, 'staging', 'checking', null],
	['a former tester', 'nothing', 'staging', undefined, 'installed', null],
])('%s always has scripts to start', async (_, found, runningKey, deploymentKey, status, next) => {
	const { scriptUpdates, statuses, onStatus, header } = await start(found, runningKey);
	// Ignores the rejection of the row without a connection, so that its last status and header
	// can still be compared.
	await scriptUpdates.sync({ deploymentKey, install: 'onNextRestart', onStatus }).catch(() => {});
	// The former tester runs 'staging', asks for the build's own key and finds nothing. The keys
	// differ, so the header goes back to null, and 'installed' announces the return to the build's
	// own scripts.
	expect([statuses.at(-1), header()]).toEqual([status, next]);
});
