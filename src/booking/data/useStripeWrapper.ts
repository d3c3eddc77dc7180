import { exhaustiveGuard } from '@/core/errors';
import type { BillingDetails, CardPayment, PaymentResult } from '@/platform/contracts/Payments';
import { payments } from '@/platform/services/payments';

/** The backend's reply about a prepared payment. */
export type PaymentIntentReply = {
	/** Absent: the payment needs no further steps. */
	status?:
		| 'requires_action'
		| 'requires_source_action'
		| 'requires_confirmation'
		| 'requires_capture'
		| null;
	client_secret?: string;
	id?: string;
};

type PaymentSheetParams = {
	customerId?: string;
	ephemeralKey?: string;
	/** The client secret of the payment. */
	paymentIntent: string;
	billingDetails: BillingDetails;
};

/** The payment's id is the beginning of its client secret, so it is known before anybody pays. */
export const paymentIdOf = (clientSecret: string) => clientSecret.replace(/_secret.*/, '');

/** The payment service returns errors instead of throwing them; this throws them unchanged. */
async function complete(clientSecret: string, paying: Promise<PaymentResult>): Promise<string> {
	const { error } = await paying;
	if (error) throw error;
	return paymentIdOf(clientSecret);
}

/** Each function returns the id of the payment, which the booking needs. */
const operations = {
	stripeConfirmPayment: (clientSecret: string, payment: CardPayment) =>
		complete(clientSecret, payments.confirmPayment(clientSecret, payment)),

	/** Shows the payment service's own sheet. Closing it counts as a failure. */
	stripeConfirmPaymentSheet: (
		clientSecret: string,
		{ customerId, ephemeralKey, paymentIntent, billingDetails }: PaymentSheetParams,
		hasApplePay: boolean,
	) =>
		complete(
			clientSecret,
			payments.payInSheet({
				customerId,
				customerEphemeralKeySecret: ephemeralKey,
				paymentIntentClientSecret: paymentIntent,
				customFlow: false,
				merchantDisplayName: 'Tarvolin Inc.',
				applePay: hasApplePay ? { merchantCountryCode: 'US' } : undefined,
				style: 'automatic',
				primaryButtonColor: '#635BFF',
				defaultBillingDetails: billingDetails,
				allowsDelayedPaymentMethods: true,
			}),
		),

	/** Completes the steps that a prepared payment still requires. */
	async handlePaymentIntentResponse(reply: PaymentIntentReply): Promise<string | undefined> {
		switch (reply.status) {
			case undefined:
			case null:
				return undefined;
			case 'requires_capture':
				return reply.id;
			case 'requires_confirmation':
				return operations.stripeConfirmPayment(secretOf(reply), { paymentMethodType: 'Card' });
			case 'requires_action':
			case 'requires_source_action': {
				const clientSecret = secretOf(reply);
				return complete(clientSecret, payments.handleNextAction(clientSecret));
			}
			default:
				return exhaustiveGuard(reply.status);
		}
	},
};

function secretOf({ client_secret }: PaymentIntentReply): string {
	if (!client_secret) throw new Error('RequestType.FLIGHT_BOOK_INTENT: missing client_secret');
	return client_secret;
}

/** A hook, because the payment service only works below `PaymentProvider`. */
export const useStripeWrapper = () => operations;
