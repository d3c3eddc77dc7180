import { formattedNumber, Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';

const { t } = Localization;

export const payment = {
	title: t('flights_booking_payment_information_title'),
	ccDisclaimer: t('flights_booking_payment_information_ccdisclaimer'),
	summaryAffiliate: t('flights_booking_payment_information_summary_affiliate'),
	summaryAddress: t('flights_booking_payment_information_summary_address'),
	summaryCard: (card: MessageValue) =>
		t('flights_booking_payment_information_summary_card', { card }),
	toc: (tocLink: MessageValue, privacyPolicyLink: MessageValue) =>
		t('flights_booking_payment_information_toc', { tocLink, privacyPolicyLink }),
	toc2: (
		tocLink: MessageValue,
		privacyPolicyLink: MessageValue,
		tarvolinGuaranteeLink: MessageValue,
	) =>
		t('flights_booking_payment_information_toc2', {
			tocLink,
			privacyPolicyLink,
			tarvolinGuaranteeLink,
		}),
	tocLink: t('flights_booking_payment_information_toc_toc_link'),
	privacyPolicyLink: t('flights_booking_payment_information_toc_privacy_policy_link'),
	tarvolinGuaranteeLink: t('flights_booking_payment_information_toc_tarvolin_toc_link'),
	marketing: t('flights_booking_payment_information_marketing'),
	recommended: t('flights_booking_payment_information_recommended'),
	saveCard: t('flights_booking_payment_information_save_card'),
	useCredits: t('flights_booking_payment_information_use_credits'),
	newCard: t('flights_booking_payment_information_new_card'),
	cardSelectionTitle: t('flights_booking_payment_information_card_selection_title'),
	form: {
		name: t('flights_bookings_payment_information_form_name'),
		number: t('flights_bookings_payment_information_form_number'),
		expiration: t('flights_bookings_payment_information_form_expiration'),
		month: t('flights_bookings_payment_information_form_month'),
		year: t('flights_bookings_payment_information_form_year'),
		cvv: t('flights_bookings_payment_information_form_cvv'),
	},
	affiliate: {
		title: t('flights_booking_payment_information_affiliate_title'),
		header: {
			balance: t('flights_booking_payment_information_affiliate_header_balance'),
			redemption: t('flights_booking_payment_information_affiliate_header_redemption'),
		},
		note: {
			signin: t('flights_booking_payment_information_affiliate_note_signin'),
			signinText: t('flights_booking_payment_information_affiliate_note_signin_text'),
			balance: (price: MessageValue) =>
				t('flights_booking_payment_information_affiliate_note_balance', { price }),
			redemption: (price: MessageValue) =>
				t('flights_booking_payment_information_affiliate_note_redemption', { price }),
			notEnough: t('flights_booking_payment_information_affiliate_note_not_enough'),
			notEnoughDetails: t('flights_booking_payment_information_affiliate_note_not_enough_details'),
			unavailableCurrency: (currencySymbol: MessageValue) =>
				t('flights_booking_payment_information_affiliate_note_unavailable_currency', {
					currencySymbol,
				}),
			rewardsDisabled: t('flights_booking_payment_information_affiliate_note_rewards_disabled'),
		},
	},
	tab: {
		creditCard: t('flights_booking_payment_information_tab_credit_card'),
		travelCredits: t('flights_booking_payment_information_tab_travel_credits'),
	},
	address: {
		summary: t('flights_booking_payment_information_address_summary'),
		manualInfo: t('flights_booking_payment_information_address_manual_info'),
		line_1: t('flights_booking_payment_information_address_street'),
		city: t('flights_booking_payment_information_address_city'),
		state: t('flights_booking_payment_information_address_state'),
		zipcode: t('flights_booking_payment_information_address_zipcode'),
		country: t('flights_booking_payment_information_address_country'),
	},
};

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
