import { exhaustiveGuard } from '@/core/errors';
import type { BillingDetails, CardPayment, PaymentResult } from '@/platform/contracts/Payments';
import { payments } from '@/platform/payments';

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

/** The payment service returns errors instead of throwing them; this throws them unchanged. */
function readIntentId({ paymentIntent, error }: PaymentResult): string {
	if (error) throw error;
	return paymentIntent.id;
}

/** Each function returns the id of the payment, which the booking needs. */
const operations = {
	async stripeConfirmPayment(clientSecret: string, payment: CardPayment) {
		return readIntentId(await payments.confirmPayment(clientSecret, payment));
	},

	/** Shows the payment service's own sheet. Closing it counts as a failure. */
	async stripeConfirmPaymentSheet(
		clientSecret: string,
		{ customerId, ephemeralKey, paymentIntent, billingDetails }: PaymentSheetParams,
		hasApplePay: boolean,
	) {
		await payments.initPaymentSheet({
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
		});
		const { error } = await payments.presentPaymentSheet();
		if (error) throw error;
		return readIntentId(await payments.retrievePaymentIntent(clientSecret));
	},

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
			case 'requires_source_action':
				return readIntentId(await payments.handleNextAction(secretOf(reply)));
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
