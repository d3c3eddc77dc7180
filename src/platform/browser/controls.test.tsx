/*
 * Renders controls, sends them key events and counts the presses or key reports that come out.
 * Importing `./controls` is enough to set this up, since it adds its listeners to the page while
 * it loads.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable, Text, TextInput } from 'react-native';
import './controls';

const onPress = jest.fn();
const control = { 'aria-label': 'it', onPress };

test.each([
	['a checkbox', <Pressable key="" role="checkbox" {...control} />, 2],
	['a radio button', <Pressable key="" role="radio" {...control} />, 2],
	['a tab', <Pressable key="" role="tab" {...control} />, 2],
	// There the space bar scrolls the page.
	['a link', <Pressable key="" role="link" {...control} />, 1],
	['a link in a text', <Text key="" accessibilityRole="link" {...control} />, 1],
])('%s is pressed once by each of its keys', (_, element, presses) => {
	onPress.mockClear();
	render(element);
	// For a checkbox, the space bar counts through the listener in `controls` and Enter through
	// react-native-web, which makes 2. A link gets only Enter from `controls`, which makes 1.
	for (const key of ['Enter', ' ']) {
		fireEvent.keyDown(screen.getByLabelText('it'), { key });
		fireEvent.keyUp(screen.getByLabelText('it'), { key });
	}
	expect(onPress).toHaveBeenCalledTimes(presses);
});

test('keys for composing a word do nothing else', () => {
	const onKeyPress = jest.fn();
	render(<TextInput aria-label="it" onKeyPress={onKeyPress} />);
	const press = (moment: KeyboardEventInit) =>
		fireEvent.keyDown(screen.getByLabelText('it'), { key: 'ArrowDown', ...moment });
	press({ isComposing: true });
	// Here `isComposing` is false, so the code alone must stop the key.
	press({ keyCode: 229 });
	expect(onKeyPress).not.toHaveBeenCalled();
	press({});
	expect(onKeyPress).toHaveBeenCalledTimes(1);
});
