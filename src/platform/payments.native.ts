import type { PaymentError, Payments } from './contracts/Payments';

const error: PaymentError = {
	code: 'Failed',
	message: 'No payment service is bound to this build.',
};

/** Bound to no payment service yet: it refuses rather than letting a booking pass as paid. */
export const payments: Payments = {
	confirmPayment: async () => ({ error }),
	handleNextAction: async () => ({ error }),
	async initPaymentSheet() {},
	presentPaymentSheet: async () => ({ error }),
	retrievePaymentIntent: async () => ({ error }),
};
