import { requestDeviceId, transactionIdOf } from '@/booking/data/bookingFacts';
import { sendBooking } from '@/booking/data/sendBooking';
import type { useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { missingBooking, UnansweredBooking } from '@/booking/model/bookingAnswer';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import type { BillingDetails } from '@/platform/contracts/Payments';
import { endingOf, type HotelBookingEnding } from '../../model/checkout/bookingEnding';
import {
	announcementOf,
	bookRequestOf,
	type HotelOrder,
	intentRequestOf,
} from '../../model/checkout/HotelBookRequest';
import { type HotelCheckoutState, isDeal, moneyOf } from '../../model/checkout/HotelCheckoutState';
import { deleteIntent, requestBooking, requestIntent } from './requests';

type PaymentService = Pick<
	ReturnType<typeof useStripeWrapper>,
	'stripeConfirmPayment' | 'stripeConfirmPaymentSheet'
>;

interface Attempt {
	order: HotelOrder;
	/** The payment service asks for the card in its own sheet. */
	paysInSheet: boolean;
	/** Analytics id of the list that the hotel was opened from. */
	listItemId: string;
	/**
	 * Payment of an earlier attempt that may have booked the room. It is reused and never cancelled.
	 */
	payment?: string;
}

/**
 * Payments whose booking request hasn't been sent. If the connection was lost before it, the next
 * attempt with an unchanged form uses the payment again. The map doesn't keep the form alive, which
 * contains the card.
 */
const unsentPayments = new WeakMap<HotelCheckoutState, string>();

/** Pays if the room is paid in the app, then books it. Never rejects. */
export async function bookRoom(
	attempt: Attempt,
	payments: PaymentService,
): Promise<HotelBookingEnding> {
	const { order } = attempt;
	let { payment } = attempt;
	try {
		const isPaid = isDeal(order.book) && !order.state.affiliateMode;
		if (isPaid && !payment) {
			payment = unsentPayments.get(order.state) ?? (await pay(attempt, payments));
			unsentPayments.set(order.state, payment);
		}
		const deviceId = await requestDeviceId();
		const request = bookRequestOf(order, deviceId, isPaid ? payment : undefined);
		return await sendBooking(async () => {
			unsentPayments.delete(order.state);
			const { itinerary, itinerary_details, revenue, ...reply } = await requestBooking(request);
			const id = itinerary?.id;
			if (!id || reply.success === false) throw missingBooking(reply);
			reportPurchase(attempt, id, revenue);
			const email = itinerary_details?.customer?.email ?? order.state.travelers?.email ?? '';
			return { type: 'booked', booking_id: id, email };
		});
	} catch (error) {
		AnalyticsHelper.handleError('getStripeIntentIdPromise or RequestType.HOTEL_BOOK_POST', error);
		if (error instanceof UnansweredBooking) return { type: 'unknown', payment };
		const isUnsent = unsentPayments.has(order.state);
		if (payment && payment !== attempt.payment && !isUnsent) cancelPayment(payment);
		return endingOf(error);
	}
}

async function pay({ order, paysInSheet }: Attempt, payments: PaymentService) {
	// The booking doesn't depend on the reply.
	requestBooking(announcementOf(order)).catch(() => {});
	const { client_secret, card_token_id } = await requestIntent(
		intentRequestOf(order, !paysInSheet),
	);
	const billingDetails = billingDetailsOf(order);
	return paysInSheet
		? payments.stripeConfirmPaymentSheet(
				client_secret,
				{ paymentIntent: client_secret, billingDetails },
				Config.getBooleanValue('isHotelsApplePayEnabled'),
			)
		: payments.stripeConfirmPayment(client_secret, {
				paymentMethodType: 'Card',
				paymentMethodData: { token: card_token_id, billingDetails },
			});
}

function billingDetailsOf({ state }: HotelOrder): BillingDetails {
	const { paymentInformation, billingAddressComponents: address } = state.payment;
	return {
		name: paymentInformation.name,
		email: state.travelers?.email,
		phone: state.travelers?.phone_number,
		address: {
			city: address?.city ?? undefined,
			country: address?.country ?? undefined,
			line1: address?.line_1 ?? undefined,
			postalCode: address?.zipcode ?? undefined,
			state: address?.state ?? undefined,
		},
	};
}

/** A failure is only reported: the next attempt makes a new payment either way. */
const cancelPayment = (payment: string) =>
	deleteIntent(payment).catch((error) =>
		AnalyticsHelper.handleError('RequestType.HOTEL_BOOK_INTENT_DELETE', error),
	);

function reportPurchase({ order, listItemId }: Attempt, id: number | string, revenue?: number) {
	const { tiny, book, details, state } = order;
	AnalyticsHelper.addHotelsPurchaseEvent(
		moneyOf(book, state.promo).charges,
		{ ...book, hotel: details, revenue },
		transactionIdOf(tiny, id),
		listItemId,
		state.promo?.code,
	);
}
