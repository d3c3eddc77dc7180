/*
 * Answers payment calls in the browser without a service. The device's `failing` setting decides a
 * direct confirmation, while a dialog lets a person decide the bank's question and the payment
 * sheet. Refusals and cancellations are returned as `error` and not thrown, so callers have to
 * look at the result.
 */
import { askPerson } from './askPerson';
import type { PaymentError, PaymentResult, Payments } from './contracts/Payments';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

const cancelled: PaymentError = {
	code: 'Canceled',
	message: 'The payment has been canceled',
	localizedMessage: 'The payment has been canceled',
};

const declined: PaymentError = {
	code: 'Failed',
	message: 'Your card was declined.',
	localizedMessage: 'Your card was declined.',
};

/** A client secret begins with the id of its payment intent. */
const intentOf = (clientSecret: string): PaymentResult => ({
	paymentIntent: { id: clientSecret.split('_secret')[0] ?? clientSecret },
});

/** Simulates the payment service. No money is charged, and nothing is sent. */
export const payments: Payments = {
	async confirmPayment(clientSecret) {
		// Journals the call without its client secret.
		journal.write('payments', 'confirmPayment');
		const isRefused = simulatedDevice.get('failing').includes('payments');
		// For the secret "pi_1_secret_x", the result holds the intent id "pi_1".
		return isRefused ? { error: declined } : intentOf(clientSecret);
	},
	async handleNextAction(clientSecret) {
		journal.write('payments', 'handleNextAction');
		const answer = await askPerson(
			'Confirm your payment',
			['Your bank wants to know that it is you.'],
			['Cancel', 'Fail', 'Approve'],
		);
		if (answer === 'Approve') return intentOf(clientSecret);
		// Any answer other than "Approve" and "Fail" counts as a cancellation.
		return { error: answer === 'Fail' ? declined : cancelled };
	},
	async initPaymentSheet({ applePay, merchantDisplayName }) {
		// Keeps nothing for the sheet, which opens the same way without this call.
		journal.write('payments', 'initPaymentSheet', { merchantDisplayName, applePay });
	},
	async presentPaymentSheet() {
		journal.write('payments', 'presentPaymentSheet');
		const answer = await askPerson('Pay', ['A made-up payment sheet.'], ['Cancel', 'Fail', 'Pay']);
		// Success is the absence of an `error`. There is no intent to return, since this call gets
		// no client secret.
		if (answer === 'Pay') return {};
		return { error: answer === 'Fail' ? declined : cancelled };
	},
	// Always finds an intent, even after a declined payment, as no state is kept.
	retrievePaymentIntent: async (clientSecret) => intentOf(clientSecret),
};
