/*
 * Checks that an empty report neither clears the places in view nor calls `didSee` again.
 */
import { act, renderHook } from '@testing-library/react';
import { useItemsInView } from './useItemsInView';

test('a list that another screen hides keeps its items in view', () => {
	const didSee = jest.fn();
	const { result } = renderHook(() => useItemsInView(['a', 'b', 'c'], didSee));
	const { inView, onViewableItemsChanged } = result.current;
	act(() => onViewableItemsChanged({ viewableItems: [{ index: 1 }, { index: 2 }] }));
	act(() => onViewableItemsChanged({ viewableItems: [] }));
	expect(inView.getState().places).toEqual([1, 2]);
	// Only the first report counts: 'b' and 'c', with 1 as the lower of their indices.
	expect(didSee.mock.calls).toEqual([[['b', 'c'], 1]]);
});
