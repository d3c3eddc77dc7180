import { Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';
import { bookingConfirmation } from './confirmation';
import { hiddenCityCheckboxes, hiddenCityCheckboxesNew } from './hiddenCity';
import { partnersLinks } from './partnersLinks';
import { payment, seatSelection } from './payment';

const { t } = Localization;

export const booking = {
	title: t('flights_booking_title'),
	progressTitle: t('flights_booking_progress_title'),
	departureNote: (time: MessageValue) => t('flights_booking_departure_note', { time }),
	tarvolinBenefitsNote: t('flights_booking_tarvolin_benefits_note'),
	priceIncrease: (amount: MessageValue) => t('flights_booking_price_increase', { amount }),
	tripDetailsTitle: t('flights_booking_trip_details_title'),
	viewDetailsButton: t('flights_booking_view_details_button'),
	hideDetailsButton: t('flights_booking_hide_details_button'),
	currencyNote: (currency: MessageValue) => t('flights_booking_currency_note', { currency }),
	stopWithoutChangingPlanesNote: t('flights_booking_stop_without_changing_planes_note'),
	addonsHeaderTitle: t('flights_booking_addons_header_title'),
	genericError: t('flights_booking_generic_error'),
	paymentVerification: t('flights_booking_payment_verification'),
	priceDisclaimerHeader: t('flights_booking_price_disclaimer_header'),
	priceDisclaimerText: (email: MessageValue) =>
		t('flights_booking_price_disclaimer_text', { email }),
	priceDisclaimerSupportEmail: (email: MessageValue) =>
		t('flights_booking_price_disclaimer_support_email', { email }),
	guaranteeDisclaimer: t('flights_booking_guarantee_disclaimer'),
	benefits: {
		title: t('flights_booking_benefits_title'),
		description: t('flights_booking_benefits_description'),
		includeTitle: t('flights_booking_benefits_include_title'),
		featureRewards: t('flights_booking_benefits_feature_rewards'),
		featureRuvevIvedoz: t('flights_booking_benefits_feature_ruvev_ivedoz'),
		featureGuarantee: t('flights_booking_benefits_feature_guarantee'),
		featureRewardsText: (price: MessageValue) =>
			t('flights_booking_benefits_feature_rewards_text', { price }),
		featureRuvevIvedozText: t('flights_booking_benefits_feature_ruvev_ivedoz_text'),
		featureRuvevIvedozHighlightedText: t(
			'flights_booking_benefits_feature_ruvev_ivedoz_highlighted_text',
		),
		featureGuaranteeText: t('flights_booking_benefits_feature_guarantee_text'),
		featureGuaranteeHighlightedText: t(
			'flights_booking_benefits_feature_guarantee_highlighted_text',
		),
		disclaimerHiddenCity: t('flights_booking_benefits_disclaimer'),
		disclaimerRegular: t('flights_booking_benefits_disclaimer_regular'),
	},
	navigationBar: {
		signIn: t('flights_booking_navigation_bar_sign_in'),
	},
	button: {
		change: t('flights_booking_button_change'),
		continue: t('flights_booking_button_continue'),
		book: (price: MessageValue) => t('flights_booking_button_book', { price }),
		bookPayLater: t('flights_booking_button_book_pay_later'),
		bookCredits: t('flights_booking_button_book_credit'),
	},
	loading: {
		title: t('flights_booking_loading_title'),
		subtitle: t('flights_booking_loading_subtitle'),
		hotelsTitle: t('flights_booking_loading_hotels_title'),
		hotelsSubtitle: t('flights_booking_loading_hotels_subtitle'),
	},
	notes: {
		title: (numberOfSteps: MessageValue) => t('flights_booking_notes_title', { numberOfSteps }),
		refundTitle: t('flights_booking_notes_refund_title'),
		refundMidnight: t('flights_booking_notes_refund_midnight'),
		refund24hrs: t('flights_booking_notes_refund_24_hrs'),
		refundNoneTitle: t('flights_booking_notes_refund_none_title'),
		refundNoneDesc: t('flights_booking_notes_refund_none_desc'),
		baggagePolicyTitle: t('flights_booking_notes_baggage_policy_title'),
		baggagePolicyDesc: t('flights_booking_notes_baggage_policy_desc'),
		customerSupportTitle: t('flights_booking_notes_customer_support_title'),
		customerSupportDesc: (number: MessageValue, airlineName: MessageValue) =>
			t('flights_booking_notes_customer_support_desc', { number, airlineName }),
	},
	banner: {
		credits: {
			defaultUsername: t('flights_booking_banner_credits_default_username'),
			title: {
				earningCredits: (name: MessageValue, creditsFormatted: MessageValue) =>
					t('flights_booking_banner_credits_title_earning_credits', { name, creditsFormatted }),
				earningPercents: (name: MessageValue, percentCashBack: MessageValue) =>
					t('flights_booking_banner_credits_title_earning_percents', { name, percentCashBack }),
				earningLow: (name: MessageValue) =>
					t('flights_booking_banner_credits_title_earning_low', { name }),
				earningNone: (name: MessageValue) =>
					t('flights_booking_banner_credits_title_earning_none', { name }),
				loginHighlight: t('flights_booking_banner_credits_title_login_highlight'),
				loginEarningCredits: (creditsFormatted: MessageValue) =>
					t('flights_booking_banner_credits_title_login_earning_credits', { creditsFormatted }),
				loginEarningPercents: (percentCashBack: MessageValue) =>
					t('flights_booking_banner_credits_title_login_earning_percents', { percentCashBack }),
				loginEarningLow: t('flights_booking_banner_credits_title_login_earning_low'),
				loginEarningNone: t('flights_booking_banner_credits_title_login_earning_none'),
			},
			subtitle: {
				credits: t('flights_booking_banner_credits_subtitle_credits'),
				logged: (destination: MessageValue) =>
					t('flights_booking_banner_credits_subtitle_logged', { destination }),
				default: t('flights_booking_banner_credits_subtitle_default'),
			},
		},
		savings: {
			title: (savingsFormatted: MessageValue) =>
				t('flights_booking_banner_savings_title', { savingsFormatted }),
			earningCredits: (creditsFormatted: MessageValue) =>
				t('flights_booking_banner_savings_earning_credits', { creditsFormatted }),
			earningPercents: (percentCashBack: MessageValue) =>
				t('flights_booking_banner_savings_earning_percents', { percentCashBack }),
			hiddenCity: (hiddenCitySavingsFormatted: MessageValue) =>
				t('flights_booking_banner_savings_hiddencity', { hiddenCitySavingsFormatted }),
			regular: (hiddenCitySavingsFormatted: MessageValue) =>
				t('flights_booking_banner_savings_regular', { hiddenCitySavingsFormatted }),
		},
	},
	fareClasses: {
		title: t('flights_booking_fare_classes_title'),
		basicEconomy: t('flights_booking_fare_classes_basic_economy'),
		economy: t('flights_booking_fare_classes_economy'),
		premium: t('flights_booking_fare_classes_premium'),
		business: t('flights_booking_fare_classes_business'),
		first: t('flights_booking_fare_classes_first'),
		free: t('flights_booking_fare_classes_free'),
		amountPerPerson: (price: MessageValue) =>
			t('flights_booking_fare_classes_amount_per_person', { price }),
		features: {
			bringPersonalItem: t('flights_booking_fare_classes_features_bring_personal_item'),
			bringFullSizedCarryOnBag: t(
				'flights_booking_fare_classes_features_bring_full_sized_carry_on_bag',
			),
			chooseChangeUpgradeSeat: t(
				'flights_booking_fare_classes_features_choose_change_upgrade_seat',
			),
			changeYourFlight: t('flights_booking_fare_classes_features_change_your_flight'),
		},
		ruvevIvedoz: {
			bold: t('flights_booking_fare_classes_ruvev_ivedoz_bold'),
			description: (price: MessageValue) =>
				t('flights_booking_fare_classes_ruvev_ivedoz_description', { price }),
			ineligible: (invalid_fare: MessageValue, valid_fare: MessageValue) =>
				t('flights_booking_fare_classes_ruvev_ivedoz_ineligible', { invalid_fare, valid_fare }),
			title: t('flights_booking_fare_classes_ruvev_ivedoz_title'),
			toggle: t('flights_booking_fare_classes_ruvev_ivedoz_toggle'),
		},
	},
	travelers: {
		title: t('flights_bookings_travelers_title'),
		choose: t('flights_bookings_travelers_choose'),
		add: t('flights_bookings_travelers_add'),
		phone: t('flights_bookings_travelers_phone'),
		email: t('flights_bookings_travelers_email'),
		emailConfirmation: t('flights_bookings_travelers_email_confirmation'),
		contactDetails: t('flights_bookings_travelers_contact_details'),
		addGuest: t('flights_bookings_travelers_add_guest'),
		error: {
			age: (childAge: MessageValue, adultAge: MessageValue) =>
				t('flights_bookings_travelers_error_age', { childAge, adultAge }),
			ageOnDay: (traveler: MessageValue, date: MessageValue, ages: MessageValue) =>
				t('flights_bookings_travelers_error_age_on_day', { traveler, date, ages }),
			email: t('flights_bookings_travelers_error_email'),
			emailConfirmation: t('flights_bookings_travelers_error_email_confirmation'),
			phone: t('flights_bookings_travelers_error_phone'),
			traveler: (no: MessageValue) => t('flights_bookings_travelers_error_traveler', { no }),
			duplicate: t('flights_bookings_travelers_error_duplicate'),
		},
	},
	blueRibbon: {
		title: t('flights_booking_blue_ribbon_title'),
		radioButton1Title: (price: MessageValue, totalPrice: MessageValue) =>
			t('flights_booking_blue_ribbon_radio_button_1_title', { price, totalPrice }),
		radioButton1Feature1: t('flights_booking_blue_ribbon_radio_button_1_feature_1'),
		radioButton1Feature2: (price: MessageValue) =>
			t('flights_booking_blue_ribbon_radio_button_1_feature_2', { price }),
		radioButton1Feature3: t('flights_booking_blue_ribbon_radio_button_1_feature_3'),
		radioButton2Title: t('flights_booking_blue_ribbon_radio_button_2_title'),
		footer: t('flights_booking_blue_ribbon_footer'),
		terms: t('flights_booking_blue_ribbon_terms'),
	},
	errors: {
		unexpected: t('flights_booking_confirmation_error_unexpected'),
		tripNotFound: t('flights_booking_confirmation_error_trip_not_found'),
		priceIncreased: (price: MessageValue) =>
			t('flights_booking_confirmation_error_price_increased', { price }),
		priceIncreasedV2: t('flights_booking_confirmation_error_price_increased_v2'),
		unexpectedCurrency: t('flights_booking_confirmation_error_unexpected_currency'),
		tooLong: t('flights_booking_confirmation_error_too_long'),
		checkEmail: t('flights_booking_confirmation_error_check_email'),
		tryAgainLater: t('flights_booking_confirmation_error_try_again_later'),
		addonsNotFilled: t('flights_booking_addons_not_filled'),
	},
	hiddenCityCheckboxes,
	hiddenCityCheckboxesNew,
	partnersLinks,
	paymentInformation: payment,
	seatSelection,
	confirmation: bookingConfirmation,
};
