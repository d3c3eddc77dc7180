import { act } from 'react';
import { type KeyboardTypeOptions, TextInput } from 'react-native';
import { create } from 'react-test-renderer';
import { TarvolinTextInput } from './TarvolinTextInput';

test.each<[KeyboardTypeOptions, string, string]>([
	// Keyboards add a blank after a suggested e-mail address.
	['email-address', 'ada@example.com ', 'ada@example.com'],
	['default', 'Ada ٤ ', 'Ada ٤ '],
	// The contacts put invisible marks around a copied number.
	['phone-pad', '\u202a+1 212\u202c', '+1 212'],
	['number-pad', '٤२', '42'],
])(
	'with the keyboard "%s", %j is not corrected and becomes %j',
	async (keyboardType, typed, text) => {
		const onChangeText = jest.fn();
		const field = await act(() =>
			create(<TarvolinTextInput keyboardType={keyboardType} onChangeText={onChangeText} />),
		);
		const { props } = field.root.findByType(TextInput);
		props.onChangeText(typed);
		expect(onChangeText).toHaveBeenCalledWith(text);
		expect(props.autoCorrect).toBe(false);
	},
);
