import { isCardRefused } from '@/booking/model/isCardRefused';
import { BackendRefusal } from '@/core/backend/ApiResponse';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** How the booking of a room ended. */
export type HotelBookingEnding =
	| {
			type: 'booked';
			/** Together they find the reservation. */
			booking_id: number | string;
			email: string;
	  }
	/** There may be a reservation. */
	| {
			type: 'unknown';
			/** Belongs to it then. */
			payment?: string;
	  }
	| {
			type: 'failed';
			text: string;
			/** Nothing is left to try in this checkout. */
			endsCheckout: boolean;
			/** Another card may help. */
			isCardRefused: boolean;
	  };

const texts = LocalizedStrings.hotel.booking;

/** What the traveller reads of a failure: of the backend, of the payment service or of the connection. */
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
