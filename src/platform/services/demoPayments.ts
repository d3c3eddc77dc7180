import {
	notBound,
	type PaymentError,
	type PaymentResult,
	type Payments,
} from '../contracts/Payments';
import { journal } from '../journal';
import { askPerson } from '../screen/askPerson';
import { isToldToFail } from './isToldToFail';

const errorOf = (code: string, message: string): PaymentError => ({
	code,
	message,
	localizedMessage: message,
});

const cancelled = errorOf('Canceled', 'The payment has been canceled');
const declined = errorOf('Failed', 'Your card was declined.');

/**
 * "Pays" only what the demo's backend asks for: developers can choose another server, whose bookings
 * would count as paid.
 */
async function pay(
	call: keyof Payments,
	clientSecret: string,
	ask: () => Promise<string>,
): Promise<PaymentResult> {
	journal.write('payments', call);
	if (!clientSecret.endsWith('_secret_demo')) return { error: notBound };
	const answer = await ask();
	if (answer === 'Cancel') return { error: cancelled };
	return answer === 'Fail' ? { error: declined } : {};
}

/** Asks the person in place of the payment service. No money is charged, and nothing is sent. */
export const demoPayments: Payments = {
	confirmPayment: (clientSecret) =>
		pay('confirmPayment', clientSecret, async () => (isToldToFail('payments') ? 'Fail' : 'Pay')),
	handleNextAction: (clientSecret) =>
		pay('handleNextAction', clientSecret, () =>
			askPerson(
				'Confirm your payment',
				['Your bank wants to know that it is you.'],
				['Cancel', 'Fail', 'Approve'],
			),
		),
	payInSheet: ({ paymentIntentClientSecret }) =>
		pay('payInSheet', paymentIntentClientSecret, () =>
			askPerson('Pay', ['A made-up payment sheet.'], ['Cancel', 'Fail', 'Pay']),
		),
};
