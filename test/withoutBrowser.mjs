/** What the browser's forms of the platform read as soon as they are loaded, for benches that run in Node alone. */
Object.assign(globalThis, {
	location: new URL('http://localhost'),
	localStorage: { getItem: () => null, setItem() {} },
});
