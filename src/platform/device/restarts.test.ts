/** Survives a start, unlike the modules. */
const stored = new Map<string, string>();

/**
 * Imitates a fresh start of the app: the modules load anew, but find the same stored values. The
 * import has to come last, since isRestart is settled while its module loads.
 */
async function start() {
	jest.resetModules();
	jest.doMock('../storage/fastStore', () => ({
		fastStore: {
			get: (key: string) => stored.get(key),
			set: (key: string, value: string) => stored.set(key, value),
			remove: (key: string) => stored.delete(key),
		},
	}));
	const { createRestarts, isRestart } = await import('./restarts');
	const reload = jest.fn();
	return { ...createRestarts(reload), reload, isRestart };
}

// The fake timers also replace the clock, so a test decides how long a restart takes.
beforeEach(() => jest.useFakeTimers());

test('an update restarts the app only while restarts are allowed', async () => {
	const { restart, allowRestarts, reload } = await start();
	// A restart asked for too early isn't lost: allowRestarts carries it out.
	restart();
	expect(reload).not.toHaveBeenCalled();
	allowRestarts();
	expect(reload).toHaveBeenCalledTimes(1);

	const later = await start();
	later.allowRestarts();
	later.disallowRestarts();
	later.restart();
	expect(later.reload).not.toHaveBeenCalled();
});

test('only a start right after a restart by the app counts as one', async () => {
	const { restart, allowRestarts, isRestart } = await start();
	expect(isRestart).toBe(false);
	allowRestarts();
	restart();
	// Three seconds still count as right after, the 60 further down don't.
	jest.advanceTimersByTime(3_000);
	const second = await start();
	expect(second.isRestart).toBe(true);
	// A restart marks just one start, so the one after it is ordinary again.
	expect((await start()).isRestart).toBe(false);

	// The system ended the app before its scripts had restarted.
	second.allowRestarts();
	second.restart();
	jest.advanceTimersByTime(60_000);
	expect((await start()).isRestart).toBe(false);
});
