/*
 * Renders the button in a browser-like page and checks what its owner and its users notice: taps,
 * the disabled state, the press animation, identifiers and content.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Button } from './Button';

test('tells its owner of a tap, and nothing more', () => {
	const onPress = jest.fn();
	render(<Button text="Book" onPress={onPress} _testID="book" />);
	fireEvent.click(screen.getByTestId('book'));
	// One call with an empty argument list: the press event must not reach the owner.
	expect(onPress.mock.calls).toEqual([[]]);
});

test('ignores taps while it is disabled, and says so', () => {
	const onPress = jest.fn();
	render(<Button text="Book" disabled hasTransparentBackground onPress={onPress} _testID="book" />);
	// The identifier itself changes with the state, so a disabled button is found under another
	// name.
	const button = screen.getByTestId('book_disabled');
	fireEvent.click(button);
	expect(onPress).not.toHaveBeenCalled();
	expect(button.getAttribute('aria-disabled')).toBe('true');
});

test('shrinks while it is pressed, but does not dim', () => {
	jest.useFakeTimers();
	render(<Button text="Book" _testID="book" />);
	const button = screen.getByTestId('book');
	fireEvent.mouseDown(button, { button: 0, buttons: 1 });
	// Well past the 100 ms that the animation takes, so the scale has reached its end value.
	act(() => jest.advanceTimersByTime(500));
	expect(button.style.transform).toBe('scale(0.97)');
	// An opacity that isn't set counts as 1.
	expect(Number(button.style.opacity || 1)).toBe(1);
});

test('has no identifier in any state when it is given none', () => {
	const { container } = render(<Button text="Book" disabled />);
	expect(container.querySelector('[data-testid]')).toBeNull();
});

test('shows its content in place of the label, and the label when there is none', () => {
	// With `isIt` false the child is `false`, not missing; the button must still fall back to its
	// label.
	const isBusy = (isIt: boolean) => <Button text="Book">{isIt && <Text>…</Text>}</Button>;
	const { container, rerender } = render(isBusy(true));
	expect(container.textContent).toBe('…');
	rerender(isBusy(false));
	expect(container.textContent).toBe('Book');
});
