/*
 * Groups the seat selection messages for flight booking in one nested object. Plain entries call t
 * once, when the module first loads, and keep the result. Entries that depend on a value are
 * functions, which call t again on each use with the values the caller supplies.
 */
import { formattedNumber } from '../../formattedNumber';
import { Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';

const { t } = Localization;

export const seatSelection = {
	title: t('flights_booking_seat_selection_title'),
	selectSeat: t('flights_booking_seat_selection_select_seat'),
	selectSeatNotAvailable: t('flights_booking_seat_selection_select_seat_not_available'),
	disclaimer: t('flights_booking_seat_selection_disclaimer'),
	traveler: (no: MessageValue, type: MessageValue) =>
		t('flights_booking_seat_selection_traveler', { no, type }),
	flightFormat: (no: MessageValue) => t('flights_booking_seat_selection_flight_format', { no }),
	noSeats: t('flights_booking_seat_selection_no_seats'),
	header: {
		// Takes a raw number, because formattedNumber is applied here. Its result becomes the
		// whole second argument of t, not a named field such as no or cost, so the message depends
		// on the shape formattedNumber returns.
		travelers: (count: number) =>
			t('flights_booking_seat_selection_header_travelers', formattedNumber(count)),
		flights: (count: number) =>
			t('flights_booking_seat_selection_header_flights', formattedNumber(count)),
		seats: (count: number) =>
			t('flights_booking_seat_selection_header_seats', formattedNumber(count)),
	},
	upsellAlert: {
		content: (cost: MessageValue) =>
			t('flights_booking_seat_selection_upsell_alert_copy', { cost }),
		confirm: t('flights_booking_seat_selection_upsell_alert_confirm'),
		cancel: t('flights_booking_seat_selection_upsell_alert_cancel'),
	},
	info: {
		done: t('flights_booking_seat_selection_info_done'),
		next: t('flights_booking_seat_selection_info_next'),
		back: t('flights_booking_seat_selection_info_back'),
	},
	summary: {
		traveler: t('flights_booking_seat_selection_summary_traveler'),
		seat: t('flights_booking_seat_selection_summary_seat'),
	},
};
