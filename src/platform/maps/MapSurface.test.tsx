/*
 * Checks when the web surface paints its map, with a faked `openMap` that reports ready through a
 * timer.
 */
import { act, render } from '@testing-library/react';
import { MapSurface } from './MapSurface';

const mockPaint = jest.fn();
const mockMap = { on() {}, remove() {} };
jest.mock('./openMap', () => ({
	openMap: (_: object, onReady: (map: object) => void) => {
		setTimeout(() => onReady(mockMap));
		return mockMap;
	},
	paintMap: mockPaint,
}));

test('a map takes new colours, unless it closes first', async () => {
	jest.useFakeTimers();
	const surface = (colorScheme: 'light' | 'dark') => (
		<MapSurface colorScheme={colorScheme} loadingBackground="grey" showsUserPosition={false} />
	);
	const map = render(surface('light'));
	// Lets the library's import settle, so that `openMap` has set its timer before the timers run.
	await act(async () => {});
	await act(async () => jest.runAllTimers());
	expect(mockPaint).toHaveBeenCalledTimes(1);

	map.rerender(surface('dark'));
	// Unmounting comes before the library's promise resolves again, so dark is never painted and
	// the count stays at 1.
	map.unmount();
	await act(async () => {});
	expect(mockPaint).toHaveBeenCalledTimes(1);
});
