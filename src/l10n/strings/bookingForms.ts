/*
 * Collects the texts of several booking steps, from card entry and traveler details to charges and
 * confirmation, as separate exported objects. Fixed texts are looked up while the module loads;
 * entries that depend on a value are functions that call t on demand. Counts pass through
 * formattedNumber first, while amounts, names and phone numbers go to t as given.
 */
import { formattedNumber, Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

/**
 * Detaching t from Localization means it is called without a receiver, so it has to work without
 * relying on this.
 */
const { t } = Localization;

export const bookForm = {
	// The same message key is used by bookForm.ts, so renaming the amount placeholder affects both
	// objects.
	bookNowFor: (amount: MessageValue) => t('book_form_book_now_for', { amount }),
	payWithCreditCard: t('book_form_pay_with_credit_card'),
};

export const creditCardInput = {
	cvcPlaceholder: t('credit_card_input_cvc'),
	expiryPlaceholder: t('credit_card_input_expiry'),
	numberPlaceholder: t('credit_card_input_number'),
};

export const addressAutocomplete = {
	header: t('address_autocomplete_header'),
	placeholder: t('address_autocomplete_placeholder'),
	noResults: t('address_autocomplete_no_results'),
};

export const paymentInformation = {
	billingPlaceholder: t('payment_information_billing_placeholder'),
	namePlaceholder: t('payment_information_name_placeholder'),
	// Runs two lookups: the inner t resolves the processor phrase, and the outer one inserts it
	// into the sentence. Omitting viaPartner leaves it undefined, which is falsy, so subtitle()
	// names the airline and subtitle(true) names the partner.
	subtitle: (viaPartner?: boolean) =>
		t('payment_information_subtitle', {
			processor: t(
				viaPartner ? 'payment_information_our_partner' : 'payment_information_the_airline',
			),
		}),
	title: t('payment_information_title'),
};

export const traveler = {
	yearPlaceholder: t('traveler_year_placeholder'),
	age: {
		adult: t('traveler_age_adult'),
		child: t('traveler_age_child'),
		infantSeat: t('traveler_age_infant_seat'),
		infantLap: t('traveler_age_infant_lap'),
	},
	description: {
		adult: t('traveler_description_adult'),
		child: t('traveler_description_child'),
		infantSeat: t('traveler_description_infant_seat'),
		infantLap: t('traveler_description_infant_lap'),
	},
};

export const chargeSummary = {
	// The result of formattedNumber is itself the parameter object for t, so it is passed
	// directly; wrapping it in another object would nest the values the message needs.
	numberOfAdults: (count: number) => t('charge_summary_number_of_adults', formattedNumber(count)),
	numberOfChildren: (count: number) =>
		t('charge_summary_number_of_children', formattedNumber(count)),
	// Lap infants and seat infants have separate keys, so the two counts must be passed separately
	// and not as one sum.
	numberOfInfantsLap: (count: number) =>
		t('charge_summary_number_of_infants_lap', formattedNumber(count)),
	numberOfInfantsSeat: (count: number) =>
		t('charge_summary_number_of_infants_seat', formattedNumber(count)),
	tarvolinBenefits: t('charge_summary_tarvolin_benefits'),
	tarvolinDiscount: t('charge_summary_tarvolin_discount'),
	affiliateDiscount: t('charge_summary_affiliate_discount'),
	summary: t('charge_summary_summary'),
	total: t('charge_summary_total_charges'),
	tripProtection: t('charge_summary_trip_protection'),
	baggageProtection: t('charge_summary_baggage_protection'),
	unconfirmed: t('charge_summary_unconfirmed'),
	rewardsEarned: t('charge_summary_rewards_earned'),
	guaranteeDisclaimer: t('charge_summary_guarantee_disclaimer'),
};

export const disclaimer = {
	byClicking: t('disclaimer_by_clicking'),
	// The currency is inserted as received, so the caller decides whether it reads as a code or a
	// name.
	reservationCurrency: (currency: MessageValue) =>
		t('disclaimer_reservation_currency', { currency }),
	termsAndAgreements: t('disclaimer_terms_and_agreements'),
};

export const flightConfirmation = {
	airlineWillConfirm: t('flight_confirmation_airline_will_confirm'),
	bookingComplete: t('flight_confirmation_complete'),
	confirmationNumber: t('flight_confirmation_confirmation_number'),
	contactCustomerService: (phone: MessageValue) =>
		t('flight_confirmation_contact_customer_service', { phone }),
	detailsSubmitted: t('flight_confirmation_details_submitted'),
	flightsBooked: t('flight_confirmation_flights_booked'),
	freeCancellation: t('flight_confirmation_free_cancellation'),
	freeCancellationUntilMidnight: t('flight_confirmation_free_cancellation_until_midnight'),
	needHotel: (city: MessageValue) => t('flight_confirmation_need_hotel', { city }),
	// The partner wording needs a name, unlike airlineWillConfirm above, which was already
	// resolved at load and takes no argument.
	partnerWillConfirm: (partner: MessageValue) =>
		t('flight_confirmation_partner_will_confirm', { partner }),
	pendingTicket: t('flight_confirmation_pending'),
	searchHotels: t('flight_confirmation_search_hotels'),
	thankYou: t('flight_confirmation_thank_you'),
};
