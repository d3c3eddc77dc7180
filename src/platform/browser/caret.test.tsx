/*
 * Checks that the caret keeps its place among the characters when a field rewrites what was typed.
 * Importing `./caret` is enough to put it to work.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { TextInput } from 'react-native';
import './caret';

function Pairs() {
	// Blanks are taken out and set anew after each pair that has more behind it: '12 3 56' becomes
	// '12 35 6'.
	const [text, setText] = useState('12 34 56');
	return (
		<TextInput
			onChangeText={(typed) => setText(typed.replace(/\s/g, '').replace(/(..)(?=.)/g, '$1 '))}
			value={text}
		/>
	);
}

test.each([
	// "|" marks the caret.
	['a digit is deleted', '12 3| 56', '12 3|5 6'],
	['one is added where another blank comes in', '91|2 34 56', '91| 23 45 6'],
	['a blank is deleted', '12|34 56', '12| 34 56'],
	['the text goes on', '12 34 567|', '12 34 56 7|'],
])('the caret stays in its place when %s', (_, typed, shown) => {
	render(<Pairs />);
	const field = screen.getByRole<HTMLInputElement>('textbox');
	field.focus();
	// The prototype's setter goes round React's own on the element, which would otherwise see no
	// change when the event comes.
	const caret = typed.indexOf('|');
	// Browsers change text and caret before the event.
	Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(
		field,
		typed.replace('|', ''),
	);
	field.setSelectionRange(caret, caret);
	fireEvent.input(field);
	const { value, selectionStart } = field;
	expect(`${value.slice(0, selectionStart ?? 0)}|${value.slice(selectionStart ?? 0)}`).toBe(shown);
});
