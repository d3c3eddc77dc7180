/*
 * Supplies the texts shown after a flight booking. Status lines are resolved at load, while lines
 * naming a phone number, city or partner are functions that call t when used.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const flightConfirmation = {
	airlineWillConfirm: t('flight_confirmation_airline_will_confirm'),
	bookingComplete: t('flight_confirmation_complete'),
	confirmationNumber: t('flight_confirmation_confirmation_number'),
	// The phone number is inserted unchanged, so it must arrive in its display form.
	contactCustomerService: (phone: MessageValue) =>
		t('flight_confirmation_contact_customer_service', { phone }),
	detailsSubmitted: t('flight_confirmation_details_submitted'),
	flightsBooked: t('flight_confirmation_flights_booked'),
	freeCancellation: t('flight_confirmation_free_cancellation'),
	freeCancellationUntilMidnight: t('flight_confirmation_free_cancellation_until_midnight'),
	needHotel: (city: MessageValue) => t('flight_confirmation_need_hotel', { city }),
	// Needs the partner's name, unlike the fixed airlineWillConfirm.
	partnerWillConfirm: (partner: MessageValue) =>
		t('flight_confirmation_partner_will_confirm', { partner }),
	pendingTicket: t('flight_confirmation_pending'),
	searchHotels: t('flight_confirmation_search_hotels'),
	thankYou: t('flight_confirmation_thank_you'),
};
