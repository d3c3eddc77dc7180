/*
 * Tests the selector with a fixed list of one saved card and a checkout that merges the reported
 * changes into its state. Popups are caught and rendered next to the selector, so a choice can be
 * made by clicking through the real list.
 */
import { renderScreen } from '@test/renderScreen';
import { fireEvent, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { PaymentMethod } from '../../model/PaymentData';
import type { PaymentChoice } from '../../model/payment';
import { PaymentMethodSelector } from './PaymentMethodSelector';

// Jest moves this call above the imports and allows outside variables whose names begin with mock.
// The store is read when the hook is called, by which time it exists.
jest.mock('./PaymentMethodsProvider', () => ({ usePaymentMethods: () => mockStore }));

const address = { formatted_address: '1 Main Street' };
const visa: PaymentMethod = {
	id: '1',
	cardNumber: '4242',
	cardType: 'VISA',
	name: 'Ada Lovelace',
	expiryMonth: '12',
	expiryYear: '2099',
	address,
	isPreferred: true,
};
/**
 * One function for all renders, because the selector's effect runs again when it changes.
 */
const mockStore = { data: [visa], getAllPaymentMethods: jest.fn(async () => [visa]) };

const onChange = jest.fn();

function Checkout(start: Partial<PaymentChoice>) {
	const [payment, setPayment] = useState<PaymentChoice>({ affiliateMode: false, ...start });
	const [popup, setPopup] = useState<ReactNode>();
	jest.spyOn(AlertHelper, 'showCustom').mockImplementation(setPopup);
	jest.spyOn(AlertHelper, 'dismiss').mockImplementation(() => setPopup(undefined));
	return (
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<PaymentMethodSelector
				balance={42.5}
				onChange={(changes) => {
					onChange(changes);
					setPayment({ ...payment, ...changes });
				}}
				payment={payment}
			/>
			{popup}
		</SafeAreaProvider>
	);
}

const field = () => screen.getByRole('button');
/**
 * Title and badge run together, as in ····4242 followed by Default.
 */
const chosen = () => field().textContent;
const pick = (name: RegExp) => {
	fireEvent.click(field());
	fireEvent.click(screen.getByRole('radio', { name }));
	fireEvent.click(screen.getByText('Done'));
};

beforeEach(() => onChange.mockClear());

test('selects the preferred card first, and asks for the code again after each choice', () => {
	renderScreen({ checkout: () => <Checkout /> });
	expect(chosen()).toBe('····4242Default');
	const savedCard = { ...visa, securityCode: '' };
	// One call at the start: reading the list doesn't select the card a second time.
	expect(onChange.mock.calls).toEqual([[{ affiliateMode: false, savedCard }]]);
	pick(/4242/);
	expect(onChange).toHaveBeenLastCalledWith({ affiliateMode: false, savedCard });

	pick(/Use Rewards/);
	expect(chosen()).toBe('Use Rewards$42.50');
	pick(/New Credit/);
	expect(chosen()).toBe('New Credit or Debit card');
	expect(onChange).toHaveBeenLastCalledWith({ affiliateMode: false, savedCard: undefined });
});

// Each start already holds a decision, so the preferred card must not replace it. The card ending
// in 6961 isn't in the list and is still shown.
test.each<[string, Partial<PaymentChoice>]>([
	['Use Rewards$42.50', { affiliateMode: true }],
	['New Credit or Debit card', { paymentInformation: { name: 'Ada Lovelace' } }],
	['····6961', { savedCard: { ...visa, id: '3', cardNumber: '6961', isPreferred: false } }],
])('restores %s', (title, payment) => {
	renderScreen({ checkout: () => <Checkout {...payment} /> });
	expect(chosen()).toBe(title);
	expect(onChange).not.toHaveBeenCalled();
});
