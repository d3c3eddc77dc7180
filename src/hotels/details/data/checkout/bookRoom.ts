import { requestDeviceId, transactionIdOf } from '@/booking/data/bookingFacts';
import type { useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { BillingDetails } from '@/platform/contracts/Payments';
import {
	endingOf,
	HotelBookError,
	type HotelBookingEnding,
} from '../../model/checkout/bookingEnding';
import {
	announcementOf,
	bookRequestOf,
	type HotelOrder,
	intentRequestOf,
} from '../../model/checkout/HotelBookRequest';
import { isDeal, moneyOf } from '../../model/checkout/HotelCheckoutState';
import { deleteIntent, requestBooking, requestIntent } from './requests';

type PaymentService = Pick<
	ReturnType<typeof useStripeWrapper>,
	'stripeConfirmPayment' | 'stripeConfirmPaymentSheet'
>;

interface Attempt {
	order: HotelOrder;
	/** The payment service asks for the card in a sheet of its own. */
	paysInSheet: boolean;
	/** What analytics call the list that the hotel came from. */
	listItemId: string;
}

/** Pays where the room is paid in the app, and books it. Never fails. */
export async function bookRoom(
	attempt: Attempt,
	payments: PaymentService,
): Promise<HotelBookingEnding> {
	const { order } = attempt;
	let payment: string | undefined;
	try {
		if (isDeal(order.book) && !order.state.affiliateMode) payment = await pay(attempt, payments);
		const reply = await requestBooking(bookRequestOf(order, await requestDeviceId(), payment));
		if (reply.success) return endingOfBooked(attempt, reply);
		throw new HotelBookError(reply);
	} catch (error) {
		if (payment) cancelPayment(payment);
		AnalyticsHelper.handleError('getStripeIntentIdPromise or RequestType.HOTEL_BOOK_POST', error);
		return endingOf(error);
	}
}

/** A second attempt would be one too many, whatever the answer lacks. */
function endingOfBooked(
	attempt: Attempt,
	{ itinerary, itinerary_details, revenue, message }: Awaited<ReturnType<typeof requestBooking>>,
): HotelBookingEnding {
	const id = itinerary?.id;
	if (!id) {
		const text = message || LocalizedStrings.hotel.booking.errorConfirmationGeneral;
		return { type: 'failed', text, endsCheckout: true };
	}
	reportPurchase(attempt, id, revenue);
	const email = itinerary_details?.customer?.email ?? attempt.order.state.travelers?.email ?? '';
	return { type: 'booked', booking_id: id, email };
}

async function pay({ order, paysInSheet }: Attempt, payments: PaymentService) {
	// Nobody waits for its answer.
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

/** The next attempt pays anew, whether this ends well or not. */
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
