/*
 * Runs the payment step inside a small checkout that stores each report and passes it back as
 * props. Reports and switches to or from credit go into one shared log, which the tests read to
 * check what was told, in which order and how often. The rewards balance is mocked for each test,
 * and requests to the backend stay open until a test answers them. This makes it possible to
 * change props while something is still loading.
 */
import { WithScreen } from '@test/renderScreen';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { UserCurrencyContext } from '@/contexts/session';
import { Router } from '@/core/backend/Router';
import { User } from '@/core/user/User';
import type { PaymentReport } from '../../model/payment';
import type { AddressAutocompleteParams } from '../../routes';
import { AffiliatePayment } from './AffiliatePayment';
import { PaymentInformation } from './PaymentInformation';

type Props = Partial<ComponentProps<typeof PaymentInformation>>;

const told: (PaymentReport | boolean)[] = [];

/** Passes reported changes back, as the checkouts do. */
function Checkout({ facts }: { facts: Props }) {
	// The verdict isValid is a result and not a prop, so it is split off before the rest goes back
	// in.
	const [{ isValid, ...payment }, setReport] = useState<Partial<PaymentReport>>({});
	const [affiliateMode, setAffiliateMode] = useState(false);
	return (
		<PaymentInformation
			bookingType="flights"
			isSignedIn
			onAddressAutocomplete={() => {}}
			onSignIn={() => {}}
			price={100}
			{...payment}
			affiliateMode={affiliateMode}
			onToggleAffiliateMode={(isCredit) => {
				told.push(isCredit);
				setAffiliateMode(isCredit);
			}}
			onUpdatePaymentInformation={(report) => {
				told.push(report);
				setReport(report);
			}}
			{...facts}
		/>
	);
}

const isPossible = () => {
	// Skips the booleans that the credit switch logs. Before the first report there is nothing to
	// find, and the answer is false.
	const last = told.findLast((one) => typeof one === 'object');
	return typeof last === 'object' && last.isValid;
};

function open(facts: Props = {}) {
	// Emptied in place, because the log is shared by the tests and the checkout keeps writing to
	// this array.
	told.length = 0;
	const { rerender } = render(<Checkout facts={facts} />, { wrapper: WithScreen });
	// Object.assign adds to the same facts, so changes pile up: after signing in, a later price
	// change keeps the user signed in.
	return (changes: Props) => rerender(<Checkout facts={Object.assign(facts, changes)} />);
}

const haveCredit = (amount: number) =>
	jest.spyOn(User, 'getRewardsSummary').mockResolvedValue({
		available_balance: amount,
		locked_balance: 0,
		total_payout: 0,
		credit_spent: 0,
	});
const billingAddress = { formatted_address: '1 Main Street' };
const type = (name: string, value: string) =>
	fireEvent.change(screen.getByLabelText(name), { target: { value } });
const tap = (name: string) => fireEvent.click(screen.getByText(name));

/** Answers the latest request to split an address. */
let answer: (reply: object) => void;

beforeEach(() => {
	// Each request waits for a call of answer. A newer request replaces the function, so an older
	// one can no longer be answered.
	jest.spyOn(Router, 'requestJSON').mockImplementation(
		() =>
			new Promise((resolve) => {
				answer = resolve;
			}),
	);
});
afterEach(() => jest.restoreAllMocks());

test('credit can pay once the balance has loaded, until the price exceeds it', async () => {
	// The first summary comes back undefined, and later ones hold 130.
	haveCredit(130).mockResolvedValueOnce(undefined);
	const change = open({ isSignedIn: false, billingAddress });
	tap('Use Rewards');
	expect(told).toEqual([true, expect.objectContaining({ isValid: false })]);
	screen.getByText(/discover your available balance/);

	change({ isSignedIn: true });
	await screen.findByText(/Your balance will be/);
	await waitFor(() => expect(isPossible()).toBe(true));
	change({ price: 120 });
	// Still the switch, the invalid report and the valid one. A price of 120 is within the balance
	// of 130, so the verdict stays and nothing is reported. At 131 it turns, which makes a fourth
	// entry.
	expect(told).toHaveLength(3);
	change({ price: 131 });
	expect(isPossible()).toBe(false);
	expect(told).toHaveLength(4);
});

test('a typed card is kept while credit is selected, and can pay once there is an address', async () => {
	haveCredit(0);
	const change = open();
	type('Name on Card', 'Ada Lovelace');
	type('Card Number', '4242424242424242');
	type('Expiration Date MM', '12');
	type('Expiration Date YY', '99');
	type('Security Code', '123');
	// Takes the card form off the screen. The number reappears later because the checkout holds
	// the reported card.
	tap('Use Rewards');
	await screen.findByText(/You do not have enough rewards/);
	tap('Pay with Credit Card');
	expect(screen.getByLabelText<HTMLInputElement>('Card Number').value).toBe('4242 4242 4242 4242');
	// The card is complete, but the billing address is missing.
	expect(isPossible()).toBe(false);

	change({ billingAddress });
	expect(isPossible()).toBe(true);
	change({ showSummary: true });
	screen.getByText('Card ending in 4242');
});

test('an address is split even if the form has closed meanwhile', async () => {
	haveCredit(0);
	const search = jest.fn<void, [AddressAutocompleteParams]>();
	const change = open({ onAddressAutocomplete: search });
	fireEvent.click(screen.getByRole('button', { name: 'Billing Address' }));
	act(() => search.mock.lastCall?.[0].onSelectPlace.value(billingAddress));
	// The address is reported at once, while its components wait for the backend.
	expect(told.at(-1)).toMatchObject({ billingAddress, billingAddressComponents: undefined });

	// The summary replaces the form while the request is still open.
	change({ showSummary: true });
	const address = { line_1: '1 Main Street', zipcode: '10001' };
	await act(async () => answer({ success: true, address }));
	expect(told.at(-1)).toMatchObject({ billingAddressComponents: address });
	screen.getByText('1 Main Street, 10001');
});

test('starts from an earlier attempt, without its card', () => {
	haveCredit(0);
	open({
		cached: {
			address: billingAddress,
			card_holder: 'Ada Lovelace',
			expires: { month: 1, year: 2099 },
		},
	});
	// Exactly one report at the start, with the earlier address and name but no expiry date.
	expect(told).toEqual([
		expect.objectContaining({
			billingAddress,
			paymentInformation: { name: 'Ada Lovelace' },
			isValid: false,
		}),
	]);
	// Another card has another date.
	expect(screen.getByLabelText<HTMLInputElement>('Expiration Date YY').value).toBe('');
});

test('keeps the name from the account if the earlier attempt had no typed card', () => {
	haveCredit(0);
	// There is no card_holder here, so the name from the account stays. The code of the earlier
	// attempt is dropped.
	open({
		cached: { address: billingAddress, cvc_code: '123', saved_card_id: '1' },
		paymentInformation: { name: 'Ada Lovelace' },
	});
	const textIn = (name: string) => screen.getByLabelText<HTMLInputElement>(name).value;
	expect(['Name on Card', 'Security Code'].map(textIn)).toEqual(['Ada Lovelace', '']);
});

test.each<[string, Props, string | RegExp]>([
	['refused', { rewardsEnabled: false, rewardsMessage: 'Not today' }, 'Not today'],
	['for a hotel', { bookingType: 'hotels' }, 'You do not have enough rewards to redeem.'],
	['for the wrong room', { affiliateEnabled: false }, /you can only pay for Exclusive Rate hotels/],
])('says why credit can’t pay: %s', async (_, facts, text) => {
	haveCredit(0);
	// The facts are spread last in Checkout, so affiliateMode stays true whatever its state says.
	open({ affiliateMode: true, ...facts });
	await screen.findByText(text);
});

test('the balance is shown to the cent in the currency of the checkout', async () => {
	haveCredit(12.5);
	render(
		<UserCurrencyContext value={{ currency_code: 'CAD', currency_rate: 1.35 }}>
			<AffiliatePayment balance={12.5} isSignedIn onSignIn={() => {}} price={10} />
		</UserCurrencyContext>,
	);
	// 12.5 × 1.35 is 16.875, shown as 16.87 and not rounded up. The visible text has no decimal
	// point, so the label carries the readable amount. What remains is 2.5 × 1.35 = 3.375, shown
	// as 3.37.
	expect(screen.getByLabelText('CA$16.87').textContent).toBe('CA$1687');
	screen.getByText('CA$3.37');
});
