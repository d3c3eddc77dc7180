import { act } from 'react';
import { create, type ReactTestRendererJSON } from 'react-test-renderer';

type Drawn = ReactTestRendererJSON | string;

const mockEndless = () => new Promise(() => {});
jest.mock('@/platform/http', () => ({ http: { send: mockEndless } }));

/** All texts; React Native ends the app over one that stands outside of `Text`. */
function textsOf(drawn: Drawn, parent = ''): string[] {
	if (typeof drawn === 'string') {
		if (!parent.includes('Text')) throw new Error(`"${drawn}" stands in ${parent}.`);
		return [drawn];
	}
	return (drawn.children ?? []).flatMap((child) => textsOf(child, drawn.type));
}

const settled = () => act(() => jest.advanceTimersByTimeAsync(300));

test('the app starts on phones, with nothing that only browsers have', async () => {
	jest.useFakeTimers();
	Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
	const { HeadlessCheck } = await import('./HeadlessCheck');
	const { endOnboarding } = await import('./start/useOpening');
	const { openState } = await import('./links/getLinking');
	const { getStateFromPath } = await import('./links/getStateFromPath');

	const app = await act(() => create(<HeadlessCheck />));
	const texts = () => textsOf([app.toJSON()].flat()[0] ?? '');
	await settled();
	expect(texts()).toContain('Skip');

	act(endOnboarding);
	for (const path of ['search/flights', 'search/cars', 'flights/JFK/LAX/2030-05-01']) {
		act(() => openState(getStateFromPath(path) ?? { routes: [] }));
		await settled();
	}
	expect(texts()).toContain('Search Cars');
	act(() => app.unmount());
	// The first run after a change to the packages reads all of the app and of React Native.
}, 300_000);
