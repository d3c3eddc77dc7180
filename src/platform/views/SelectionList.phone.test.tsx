/*
 * The list lies nearly unseen over its field, so these tests check what TalkBack gets from it: a
 * label that names the choice, and enough opacity to be found.
 */
import { Picker } from '@react-native-picker/picker';
import { act } from 'react';
import { StyleSheet } from 'react-native';
import { create } from 'react-test-renderer';
import { SelectionList } from './SelectionList';

// "Country" lacks the choice and gets ": Canada" added, while the second label already includes
// it.
test.each([
	['Country', 'Country: Canada'],
	['Issued by: Canada', 'Issued by: Canada'],
])('TalkBack finds the list over the field "%s" and reads its choice', async (label, read) => {
	const field = await act(() =>
		create(
			<SelectionList
				isDark={false}
				isWheel={false}
				label={label}
				onChange={jest.fn()}
				rows={[{ value: 'CA', label: 'Canada' }]}
				value="CA"
			/>,
		),
	);
	const { accessibilityLabel, style } = field.root.findByType(Picker).props;
	expect(accessibilityLabel).toBe(read);
	// It skips views without any opacity.
	expect(StyleSheet.flatten(style).opacity).toBeGreaterThan(0);
});
