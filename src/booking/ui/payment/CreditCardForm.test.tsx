/*
 * Drives the card form in the DOM and checks what a user and the form's owner would notice: shown
 * text, focus, marked fields and reported data. Several tests use an owner that hands each report
 * back as initial data, so they cover the round trip too. One helper types a whole text at once,
 * while another goes key by key and follows the focus. The last test counts the reasons for hiding
 * the app.
 */
import { renderScreen, WithScreen } from '@test/renderScreen';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';
import { navigationRef } from '@/navigation/navigation';
import { appSwitcher } from '@/platform/screen/appSwitcher';
import type { PaymentFormData } from '../../model/PaymentData';
import { IsStepOpenContext } from '../steps/CollapseSection';
import { CreditCardForm } from './CreditCardForm';

const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);
const focus = (name: string) => act(() => field(name).focus());
const type = (name: string, text: string) => {
	// The form moves on from the field that last got the focus, so a change without this step
	// would continue from the wrong one.
	focus(name);
	fireEvent.change(field(name), { target: { value: text } });
};
const focused = () => document.activeElement?.getAttribute('aria-label');

/** Passes reported changes back, as the checkouts do. */
function Owner({ onUpdate }: { onUpdate: (card: PaymentFormData) => void }) {
	const [card, setCard] = useState<PaymentFormData>({ name: 'Ada Lovelace' });
	const update = (typed: PaymentFormData) => {
		onUpdate(typed);
		setCard(typed);
	};
	return <CreditCardForm initialFormData={card} onUpdate={update} />;
}

test('the focus moves on after complete fields, and each change is reported', () => {
	const onUpdate = jest.fn();
	render(<Owner onUpdate={onUpdate} />, { wrapper: WithScreen });
	expect(onUpdate).not.toHaveBeenCalled();

	type('Card Number', '4012888888881');
	expect(focused()).toBe('Card Number');
	type('Card Number', '4012888888881881');
	expect(field('Card Number').value).toBe('4012 8888 8888 1881');
	expect(focused()).toBe('Expiration Date MM');
	// A 1 may still become 10, 11 or 12, so the month waits for a second digit.
	type('Expiration Date MM', '1');
	expect(focused()).toBe('Expiration Date MM');
	type('Expiration Date MM', '12');
	type('Expiration Date YY', '99');
	expect(focused()).toBe('Security Code');
	type('Security Code', '123');
	// Two changes of the number, two of the month, one of the year and one of the code make six.
	// The reports that come back as initial data add none.
	expect(onUpdate).toHaveBeenCalledTimes(6);
	expect(onUpdate).toHaveBeenLastCalledWith({
		name: 'Ada Lovelace',
		cardNumber: '4012888888881881',
		expiryMonth: '12',
		expiryYear: '2099',
		securityCode: '123',
	});
});

/** Types key by key into the field with the focus. */
const press = (keys: string) => {
	for (const key of keys) {
		// Looked up again for each key, because a key can move the focus. Of 1227, the 1 and 2
		// fill the month, then 2 and 7 land in the year.
		const input = document.activeElement;
		if (!(input instanceof HTMLInputElement)) throw new Error('No field has the focus');
		fireEvent.change(input, { target: { value: input.value + key } });
	}
};

test.each(['1227', '12/27', '1/27', '12/2027', '01 27', '122027'])(
	'a date typed as "%s" fills month and year',
	(keys) => {
		// Month 11 is December, so both 12/27 and 01/27 lie ahead. While 2027 is typed, the year
		// must not count as complete at 20, or the final 27 would land in the code.
		jest.useFakeTimers({ now: new Date(2026, 11, 1) });
		render(<Owner onUpdate={jest.fn()} />, { wrapper: WithScreen });
		focus('Expiration Date MM');
		press(keys);
		expect(field('Expiration Date MM').value).toBe(keys.startsWith('12') ? '12' : '01');
		expect(field('Expiration Date YY').value).toBe('27');
		expect(focused()).toBe('Security Code');
	},
);

test('another number takes the date and code of the refused card with it', () => {
	render(<Owner onUpdate={jest.fn()} />, { wrapper: WithScreen });
	const shown = () =>
		['Expiration Date MM', 'Expiration Date YY', 'Security Code'].map((name) => field(name).value);
	focus('Card Number');
	press('40128888888818811299123');
	// One digit less is still an edit of the same number, so the rest stays.
	type('Card Number', '4012 8888 8888 188');
	expect(shown()).toEqual(['12', '99', '123']);
	// Starting over with a 3 clears the date and code. The next 14 digits complete the number, and
	// 1198 fills the date.
	type('Card Number', '3');
	press('782822463100051198');
	type('Security Code', '7391');
	expect(shown()).toEqual(['11', '98', '7391']);
});

test('new initial data is shown without losing typed text', () => {
	const onUpdate = jest.fn();
	const { rerender } = render(<CreditCardForm onUpdate={onUpdate} />, { wrapper: WithScreen });
	type('Card Number', '42424');
	rerender(<CreditCardForm initialFormData={{ name: 'Ada Lovelace' }} onUpdate={onUpdate} />);
	expect(field('Name on Card').value).toBe('Ada Lovelace');
	expect(field('Card Number').value).toBe('4242 4');
	// The one report is for the typing. New initial data isn't reported back.
	expect(onUpdate).toHaveBeenCalledTimes(1);
});

test('marks invalid fields, also for screen readers', () => {
	render(<CreditCardForm onUpdate={jest.fn()} />, { wrapper: WithScreen });
	const wrong = () =>
		screen
			.getAllByRole('textbox')
			.filter((input) => input.getAttribute('aria-invalid') === 'true')
			.map((input) => input.getAttribute('aria-label'));
	expect(wrong()).toEqual([]);
	type('Name on Card', 'Ada');
	// The year 2020 has passed. The empty month is marked along with it, but the empty number and
	// code are not.
	type('Expiration Date YY', '20');
	expect(wrong()).toEqual(['Name on Card', 'Expiration Date MM', 'Expiration Date YY']);
});

test('without a code field, a second Enter after the year closes the keyboard', () => {
	render(<CreditCardForm onUpdate={jest.fn()} showCvv={false} />, { wrapper: WithScreen });
	const enter = () => fireEvent.keyDown(field('Expiration Date YY'), { key: 'Enter' });
	focus('Expiration Date YY');
	enter();
	expect(focused()).toBe('Expiration Date YY');
	enter();
	expect(document.activeElement).toBe(document.body);
});

const Blank = () => null;

function CarsBook() {
	const [isOpen, setOpen] = useState(true);
	return (
		<IsStepOpenContext value={isOpen}>
			<CreditCardForm onUpdate={() => {}} />
			<Button onPress={() => setOpen(!isOpen)} title="Change" />
		</IsStepOpenContext>
	);
}

test('a typed card hides the app in the app switcher while it can be seen', async () => {
	const hidden = new Set<object>();
	// Each call adds a reason of its own and returns the function that removes it, so the size of
	// the set is the number of reasons still in force.
	jest.spyOn(appSwitcher, 'hideApp').mockImplementation(() => {
		const reason = {};
		hidden.add(reason);
		return () => hidden.delete(reason);
	});
	renderScreen({ Tab: Blank, CarsBook, TripDetails: Blank, PubSubModal: Blank });
	const open = (name: string) =>
		act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));
	const back = () => act(async () => navigationRef.goBack());
	const toggleStep = async () => fireEvent.click(screen.getByText('Change'));
	await open('CarsBook');
	type('Name on Card', 'Ada Lovelace');
	expect(hidden.size).toBe(0);
	type('Card Number', '4242');
	type('Security Code', '1');
	expect(hidden.size).toBe(2);
	type('Security Code', '');
	// A modal on top leaves the reason in place. Another screen on top, a closed step or leaving
	// the form removes it, and coming back restores it.
	for (const [change, reasons] of [
		[() => open('PubSubModal'), 1],
		[back, 1],
		[() => open('TripDetails'), 0],
		[back, 1],
		[toggleStep, 0],
		[toggleStep, 1],
		[back, 0],
	] as const) {
		await change();
		expect(hidden.size).toBe(reasons);
	}
});
