/*
 * Checks that the explanation can be reached through the checkbox itself, without finding the icon
 * inside it.
 */
import { act } from 'react';
import { create } from 'react-test-renderer';
import { Checkbox } from './Checkbox';

test('screen readers offer the explanation as an action of the checkbox', async () => {
	const onInfoPress = jest.fn();
	const drawn = await act(() =>
		create(
			<Checkbox
				checked
				label="Self transfer"
				name="vi"
				onChange={jest.fn()}
				onInfoPress={onInfoPress}
			/>,
		),
	);
	// Host elements have a string as their type. Without that test the search would also match the
	// components that merely pass the prop on.
	const [checkbox] = drawn.root.findAll(
		({ type, props }) => typeof type === 'string' && props.accessibilityActions,
	);
	expect(checkbox?.props).toMatchObject({
		accessibilityActions: [{ name: 'info', label: 'More Info' }],
		accessible: true,
	});
	checkbox?.props.onAccessibilityAction({ nativeEvent: { actionName: 'info' } });
	expect(onInfoPress).toHaveBeenCalledTimes(1);
});
