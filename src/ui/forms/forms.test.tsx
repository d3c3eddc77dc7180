/*
 * These tests render the form controls into a DOM and use them as a person would, finding them by
 * caption, text or role. Callbacks are mocks, so each test checks what a control reports as well
 * as what it shows.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { CaptionedContainer } from './CaptionedContainer';
import { GenericToggleSwitchForm } from './GenericToggleSwitchForm';
import { RadioButton } from './RadioButton';
import { TarvolinTextInput } from './TarvolinTextInput';

test('a captioned field is found by its caption, and a disabled one is read-only', () => {
	const onChangeText = jest.fn();
	const field = (isDisabled: boolean) => (
		<CaptionedContainer caption="First name">
			<TarvolinTextInput isDisabled={isDisabled} onChangeText={onChangeText} />
		</CaptionedContainer>
	);
	const { rerender } = render(field(false));
	// The caption reaches the input through `CaptionContext` as its accessibility label. No
	// keyboard type is set, so `Ada` is passed on unchanged.
	fireEvent.change(screen.getByLabelText('First name'), { target: { value: 'Ada' } });
	expect(onChangeText).toHaveBeenCalledWith('Ada');
	rerender(field(true));
	expect(screen.getByLabelText('First name')).toHaveProperty('readOnly', true);
});

test('a radio row reports its name and shows its state', () => {
	const onPress = jest.fn();
	render(
		<>
			<RadioButton _testID="card_1" isSelected label="Visa" name={1} onPress={onPress} />
			<RadioButton isEnabled={false} isSelected={false} label="Amex" name={2} onPress={onPress} />
		</>,
	);
	// The disabled row is clicked first: had it reported its name, the calls would be `[[2],
	// [1]]`.
	fireEvent.click(screen.getByText('Amex'));
	fireEvent.click(screen.getByTestId('card_1_selected'));
	expect(onPress.mock.calls).toEqual([[1]]);
	expect(screen.getByRole('radio', { checked: true }).textContent).toBe('Visa');
});

test('each link of an agreement has its own action without toggling the switch', () => {
	const terms = jest.fn();
	const onToggle = jest.fn();
	render(
		<GenericToggleSwitchForm
			hasAgreed={false}
			linkText={['Terms (all)', 'Privacy']}
			onLinkTap={{ 'Terms (all)': terms }}
			onToggle={onToggle}
			text="I agree to the Terms (all) and Privacy."
		/>,
	);
	// The parentheses in this link must be matched literally when the text is split into links.
	fireEvent.click(screen.getByText('Terms (all)'));
	expect(terms).toHaveBeenCalledTimes(1);
	expect(onToggle).not.toHaveBeenCalled();
	// `hasAgreed` is false, so a press on the switch reports true.
	fireEvent.click(screen.getByRole('switch'));
	expect(onToggle).toHaveBeenCalledWith(true);
});
