import type { PaymentError, Payments } from './contracts/Payments';

const error: PaymentError = {
	code: 'Failed',
	message: 'No payment service is bound to this build.',
};

/**
 * No payment service is connected yet. Every call fails, so that no booking counts as paid. Show the
 * sheets of a connected service with `showAboveApp`: on iPhones, a message would close them.
 */
export const payments: Payments = {
	confirmPayment: async () => ({ error }),
	handleNextAction: async () => ({ error }),
	async initPaymentSheet() {},
	presentPaymentSheet: async () => ({ error }),
	retrievePaymentIntent: async () => ({ error }),
};
