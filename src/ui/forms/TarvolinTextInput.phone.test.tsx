import { act } from 'react';
import { TextInput } from 'react-native';
import { create } from 'react-test-renderer';
import { TarvolinTextInput } from './TarvolinTextInput';

test('the blank that keyboards add after a suggested e-mail address is dropped', async () => {
	const onChangeText = jest.fn();
	for (const keyboardType of ['email-address', 'default'] as const) {
		const field = await act(() =>
			create(<TarvolinTextInput keyboardType={keyboardType} onChangeText={onChangeText} />),
		);
		const { props } = field.root.findByType(TextInput);
		props.onChangeText('ada@example.com ');
		expect(props.autoCorrect).toBe(false);
	}
	expect(onChangeText.mock.calls).toEqual([['ada@example.com'], ['ada@example.com ']]);
});
