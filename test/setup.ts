import { cleanup, configure } from '@testing-library/react';

// A busy machine may need more than the default second.
configure({ asyncUtilTimeout: 10_000 });

class SilentResizeObserver implements ResizeObserver {
	observe() {}
	unobserve() {}
	disconnect() {}
}

if (typeof window !== 'undefined') {
	window.ResizeObserver ??= SilentResizeObserver;
	window.matchMedia ??= (media: string) =>
		Object.assign(new EventTarget(), {
			matches: false,
			media,
			onchange: null,
			addListener() {},
			removeListener() {},
		});
}

// Fail tests that log errors or warnings.
// A test that expects one reads it from the mock and clears it.
beforeEach(() => {
	jest.spyOn(console, 'error').mockImplementation(() => {});
	jest.spyOn(console, 'warn').mockImplementation(() => {});
});

afterEach(() => {
	cleanup();
	jest.useRealTimers();
	const complaints = [console.error, console.warn].flatMap(
		(method) => jest.mocked(method).mock.calls,
	);
	jest.mocked(console.error).mockRestore();
	jest.mocked(console.warn).mockRestore();
	if (complaints.length > 0) {
		throw new Error(
			`Unexpected on the console:\n${complaints.map((call) => call.map(String).join(' ')).join('\n')}`,
		);
	}
});
