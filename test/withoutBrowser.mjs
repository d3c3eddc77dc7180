/**
 * The globals that the browser's platform modules read when loaded, for benchmarks that run in
 * Node.
 */
Object.assign(globalThis, {
	location: new URL('http://localhost'),
	localStorage: { getItem: () => null, setItem() {} },
});
