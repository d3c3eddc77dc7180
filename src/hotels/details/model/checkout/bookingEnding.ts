import { isCardRefused } from '@/booking/model/isCardRefused';
import { BackendRefusal } from '@/core/backend/ApiResponse';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** How the booking of a room ended. */
export type HotelBookingEnding =
	| {
			type: 'booked';
			/** Identifies the reservation, together with `email`. */
			booking_id: number | string;
			email: string;
	  }
	/** The reply got lost, so there may be a reservation. */
	| { type: 'unknown' }
	| {
			type: 'failed';
			text: string;
			/** Trying again in this checkout can't succeed. */
			endsCheckout: boolean;
			/** The card was declined, so another one may work. */
			isCardRefused: boolean;
	  };

const texts = LocalizedStrings.hotel.booking;

/**
 * Turns an error of the backend, the payment service or the connection into a text for the
 * traveller.
 */
export function endingOf(failure: unknown): HotelBookingEnding {
	const words = failure instanceof BackendRefusal ? failure.reply : failure;
	const { message, localizedMessage, message_localized, redirect } = Object(words);
	const end = (text: string, endsCheckout = Boolean(redirect)): HotelBookingEnding => ({
		type: 'failed',
		text,
		endsCheckout,
		isCardRefused: isCardRefused(failure),
	});
	if (!message) return end(texts.errorUnexpected, false);
	if (/unable to retrieve contract data/i.test(message)) return end(texts.errorVerifyPrice, true);
	if (message_localized) return end(`${message_localized}\n\n${texts.errorRetry}`);
	return end(localizedMessage || printableErrorMessage(failure, message));
}
