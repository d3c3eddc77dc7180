/*
 * Checks that a button's fixed height becomes a least height once the font scale is large.
 */
import { act } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { create } from 'react-test-renderer';
import { Button, ButtonShape } from './Button';

test('grows with large text', async () => {
	const drawn = await act(() =>
		create(<Button style={ButtonShape.big} text="Book" _testID="book" />),
	);
	// Changes the window's font scale, then reads the style from the innermost element with the
	// identifier, where the styles have been put together.
	const heightsAt = async (fontScale: number) => {
		const window = { width: 390, height: 800, scale: 3, fontScale };
		await act(async () => Dimensions.set({ window, screen: window }));
		const button = drawn.root.findAllByProps({ testID: 'book' }).at(-1);
		const { height, minHeight } = StyleSheet.flatten(button?.props.style);
		return { height, minHeight };
	};
	expect(await heightsAt(1.2)).toEqual({ height: 50 });
	// Here 50 moves from `height` to `minHeight`.
	expect(await heightsAt(2)).toEqual({ height: 'auto', minHeight: 50 });
});
