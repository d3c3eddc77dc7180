/*
 * Draws the block without onPress and checks that it has texts while none of its host elements,
 * told by a type that is a string, is marked accessible.
 */
import { act } from 'react';
import { Text } from 'react-native';
import { create } from 'react-test-renderer';
import { HotelDetailsInfo } from './HotelDetailsInfo';

test('without an action, screen readers read the texts, not a disabled button', async () => {
	const drawn = await act(() =>
		create(<HotelDetailsInfo address="1 Main St" name="Station Lodge" />),
	);
	expect(drawn.root.findAllByType(Text)).not.toHaveLength(0);
	expect(
		drawn.root.findAll(({ type, props }) => typeof type === 'string' && props.accessible),
	).toHaveLength(0);
});
