import { requestDeviceId, transactionIdOf } from '@/booking/data/bookingFacts';
import { sendBooking } from '@/booking/data/sendBooking';
import { paymentIdOf, type useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { missingBooking, UnansweredBooking } from '@/booking/model/bookingAnswer';
import { cardHolder } from '@/booking/model/cards';
import { isCardRefused } from '@/booking/model/isCardRefused';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { isConnectionLost } from '@/core/backend/backendErrors';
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

/** The card payment of a checkout, kept by `bookRoom` for as long as another attempt may need it. */
export interface RoomPayment {
	/** The payment service's id. Absent if the next attempt has to pay. */
	id?: string;
	/**
	 * Set until a booking request is sent with the payment. From then on it may belong to a booking:
	 * it is used again whatever changes in the form, and never cancelled.
	 */
	unsent?: {
		/** The form that was paid for. Absent if no answer says so: then the card may be charged. */
		paidForm?: HotelCheckoutState;
	};
}

interface Attempt {
	order: HotelOrder;
	/** The payment service asks for the card in its own sheet. */
	paysInSheet: boolean;
	/** Analytics id of the list that the hotel was opened from. */
	listItemId: string;
	payment: RoomPayment;
}

/** Pays if the room is paid in the app, then books it. Never rejects. */
export async function bookRoom(
	attempt: Attempt,
	payments: PaymentService,
): Promise<HotelBookingEnding> {
	const { order, payment } = attempt;
	const mayBeBooked = payment.id !== undefined && !payment.unsent;
	try {
		if (payment.unsent?.paidForm !== order.state) await cancelUnsent(payment);
		const isPaid = isDeal(order.book) && !order.state.affiliateMode;
		if (isPaid && !payment.id) await pay(attempt, payments);
		const deviceId = await requestDeviceId();
		const request = bookRequestOf(order, deviceId, isPaid ? payment.id : undefined);
		return await sendBooking(async () => {
			payment.unsent = undefined;
			const { itinerary, itinerary_details, revenue, ...reply } = await requestBooking(request);
			const id = itinerary?.id;
			if (!id || reply.success === false) throw missingBooking(reply);
			reportPurchase(attempt, id, revenue);
			const email = itinerary_details?.customer?.email ?? order.state.travelers?.email ?? '';
			return { type: 'booked', booking_id: id, email };
		});
	} catch (error) {
		AnalyticsHelper.handleError('getStripeIntentIdPromise or RequestType.HOTEL_BOOK_POST', error);
		if (error instanceof UnansweredBooking) return { type: 'unknown' };
		if (mayBeBooked) {
			if (isCardRefused(error)) payment.id = undefined;
		} else if (payment.id && !payment.unsent) {
			cancelPayment(payment.id);
			payment.id = undefined;
		}
		return endingOf(error);
	}
}

async function pay({ order, paysInSheet, payment }: Attempt, payments: PaymentService) {
	// The booking doesn't depend on the reply.
	requestBooking(announcementOf(order)).catch(() => {});
	const { client_secret, card_token_id } = await requestIntent(
		intentRequestOf(order, !paysInSheet),
	);
	// Known before paying, so that the next attempt can cancel the payment if its answer gets lost.
	payment.id = paymentIdOf(client_secret);
	payment.unsent = {};
	const billingDetails = billingDetailsOf(order);
	await (paysInSheet
		? payments.stripeConfirmPaymentSheet(
				client_secret,
				{ paymentIntent: client_secret, billingDetails },
				Config.getBooleanValue('isHotelsApplePayEnabled'),
			)
		: payments.stripeConfirmPayment(client_secret, {
				paymentMethodType: 'Card',
				paymentMethodData: { token: card_token_id, billingDetails },
			}));
	payment.unsent = { paidForm: order.state };
}

function billingDetailsOf({ state }: HotelOrder): BillingDetails {
	const { paymentInformation, billingAddressComponents: address } = state.payment;
	return {
		name: cardHolder(paymentInformation.name) || undefined,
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

/** Gives back a payment that no booking request was sent with. Rejects only without a connection. */
export async function cancelUnsent(payment: RoomPayment) {
	if (!payment.id || !payment.unsent) return;
	const failure = await cancelPayment(payment.id);
	// A backend that stays silent about the old payment must not prevent the booking.
	if (isConnectionLost(failure) && failure.message !== 'Timeout') throw failure;
	payment.id = undefined;
	payment.unsent = undefined;
}

/** Never rejects: a failure is reported and returned. */
const cancelPayment = (id: string): Promise<unknown> =>
	deleteIntent(id).catch((error) => {
		AnalyticsHelper.handleError('RequestType.HOTEL_BOOK_INTENT_DELETE', error);
		return error;
	});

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
