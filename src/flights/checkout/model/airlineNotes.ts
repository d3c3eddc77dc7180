import { isTarvPartner } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { AirlineBookingInfo } from './FlightBookDetails';

/** Says until when a booking can be cancelled for free, from the backend's `refund`. */
export const freeCancellation = (refund?: number) => {
	if (!refund) return 'never';
	return refund === 2 ? 'midnight' : '24 hours';
};

const { notes } = LocalizedStrings.flights.booking;

const refundTexts = {
	never: notes.refundNoneDesc,
	midnight: notes.refundMidnight,
	'24 hours': notes.refund24hrs,
};

export const refundPolicy = ({ refund }: AirlineBookingInfo) =>
	refundTexts[freeCancellation(refund)];

/** The phone number and address for support. The app's own partners use the app's support. */
export function airlineSupport({ name, support_number, support_email }: AirlineBookingInfo) {
	if (isTarvPartner(name)) return {};
	return {
		email: support_email || undefined,
		phone: support_number
			? {
					link: `tel:${support_number}`,
					text: name ? notes.customerSupportDesc(support_number, name) : support_number,
				}
			: undefined,
	};
}
