/*
 * Gathers the texts of the profile area: preferences, bookings, travelers, rewards, account
 * deletion, payment methods and the TikTok section. Fixed texts are looked up once at load and
 * stored, while texts with a variable part are functions that run the lookup on each call. Booking
 * counts arrive as raw numbers and go through formattedNumber; other values are typed MessageValue
 * and reach t unchanged.
 */
import { formattedNumber } from '../formattedNumber';
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

/**
 * Has to stand before the object below, since building that object already calls t many times.
 */
const { t } = Localization;

/**
 * Property paths and message keys do not always match. For example,
 * preferences.verifyEmail.success reads a key containing validation_verify_email, and
 * preferences.passwordConfirm reads one ending in confirm_password. Search for the literal key
 * instead of deriving it from the path.
 */
export const profile = {
	title: t('profile_title'),
	preferences: {
		title: t('profile_preferences_title'),
		name: t('profile_preferences_name'),
		email: t('profile_preferences_email'),
		phone: t('profile_preferences_phone'),
		address: t('profile_preferences_address'),
		password: t('profile_preferences_password'),
		passwordConfirm: t('profile_preferences_confirm_password'),
		airport: t('profile_preferences_airport'),
		currency: t('profile_preferences_currency'),
		saveConfirmation: t('profile_preferences_save_confirmation'),
		deleteAccountInfo: t('profile_preferences_delete_account_info'),
		alert: {
			logoutTitle: t('profile_preferences_alert_logout_title'),
			logoutButtonOK: t('profile_preferences_alert_logout_button_ok'),
			logoutButtonCancel: t('profile_preferences_alert_logout_button_cancel'),
		},
		button: {
			save: t('profile_preferences_button_save'),
			logout: t('profile_preferences_button_logout'),
			verify: t('profile_preferences_button_verify'),
			close: t('profile_preferences_button_close'),
			deleteAccount: t('profile_preferences_button_delete_account'),
		},
		header: {
			account: t('profile_preferences_header_account'),
			password: t('profile_preferences_header_password'),
			deleteAccount: t('profile_preferences_header_delete_account'),
		},
		validation: {
			// The limit is not defined or checked here; the caller passes the one it enforces.
			// minLength(8), for instance, sends { length: 8 } to t.
			minLength: (length: MessageValue) =>
				t('profile_preferences_validation_minlength', { length }),
			invalidFormat: t('profile_preferences_validation_invalid_format'),
			empty: t('profile_preferences_validation_empty'),
			nonMatching: t('profile_preferences_validation_non_matching'),
			verification: t('profile_preferences_validation_verification'),
			inUse: t('profile_preferences_validation_in_use'),
			invalidCode: t('profile_preferences_validation_invalid_code'),
		},
		verifyEmail: {
			success: t('profile_preferences_validation_verify_email_success'),
			failure: t('profile_preferences_validation_verify_email_failure'),
			error: t('profile_preferences_validation_verify_email_error'),
		},
		verifyPhone: {
			success: t('profile_preferences_validation_verify_phone_success'),
			failure: t('profile_preferences_validation_verify_phone_failure'),
			error: t('profile_preferences_validation_verify_phone_error'),
			popupTitle: t('profile_preferences_validation_verify_phone_popup_title'),
		},
		marketing: {
			title: t('profile_preferences_marketing_title'),
			flightDealsTitle: t('profile_preferences_marketing_flight_deals_title'),
			flightDealsDesc: t('profile_preferences_marketing_flight_deals_desc'),
			hotelDealsTitle: t('profile_preferences_marketing_hotel_deals_title'),
			hotelDealsDesc: t('profile_preferences_marketing_hotel_deals_desc'),
		},
	},
	bookings: {
		title: t('profile_bookings_title'),
		pastNoResults: t('profile_bookings_past_no_results'),
		currentNoResults: t('profile_bookings_current_no_results'),
		noResultsButton: t('profile_bookings_no_results_button'),
		loading: t('profile_bookings_loading'),
		headerCost: t('profile_bookings_header_cost'),
		headerReference: t('profile_bookings_header_reference'),
		section: {
			// The result of formattedNumber is the complete second argument of t, so it must not
			// be wrapped in another object.
			current: (count: number) => t('profile_bookings_section_current', formattedNumber(count)),
			// Zero gets no special treatment: past(0) still formats 0 and looks up the section
			// message. The texts for empty lists are the separate entries pastNoResults and
			// currentNoResults, which the caller has to choose.
			past: (count: number) => t('profile_bookings_section_past', formattedNumber(count)),
		},
	},
	travelers: {
		title: t('profile_travelers_title'),
		titleNew: t('profile_travelers_title_new'),
		titleEdit: t('profile_travelers_title_edit'),
		noResults: t('profile_travelers_no_results'),
		loading: t('profile_travelers_loading'),
		button: {
			add: t('profile_travelers_button_add'),
			change: t('profile_travelers_button_change'),
			delete: t('profile_travelers_button_delete'),
		},
		form: {
			firstName: t('profile_travelers_form_first_name'),
			middleName: t('profile_travelers_form_middle_name'),
			lastName: t('profile_travelers_form_last_name'),
			birthDate: t('profile_travelers_form_birth_date'),
			// fields is one value, so a caller with several field names has to combine them before
			// the call.
			ffSectionTitle: (fields: MessageValue) =>
				t('profile_travelers_form_ff_section_title', { fields }),
			knownTravelerDescription: t('profile_travelers_form_known_traveler_description'),
			knownTraveler: t('profile_travelers_form_known_traveler'),
			frequentFlyer: t('profile_travelers_form_frequent_flyer'),
			frequentFlyerDefaultLabel: t('profile_travelers_form_frequent_flyer_default_label'),
			frequentFlyerPlaceholder: t('profile_travelers_form_frequent_flyer_placeholder'),
			gender: t('profile_travelers_form_gender'),
			genderMale: t('profile_travelers_form_gender_male'),
			genderFemale: t('profile_travelers_form_gender_female'),
			genderUnspecified: t('profile_travelers_form_gender_unspecified'),
			genderUndisclosed: t('profile_travelers_form_gender_undisclosed'),
			save: t('profile_travelers_form_save'),
		},
		deleteAlert: {
			title: t('profile_travelers_delete_alert_title'),
			body: t('profile_travelers_delete_alert_body'),
			confirm: t('profile_travelers_delete_alert_confirm'),
			cancel: t('profile_travelers_delete_alert_cancel'),
		},
	},
	rewards: {
		title: t('profile_rewards_title'),
		// The price is inserted as passed, without the formatting that booking counts get, so it
		// should arrive ready for display.
		detail: (price: MessageValue) => t('profile_rewards_detail', { price }),
	},
	deleteAccount: {
		title: t('profile_delete_account_title'),
		// The argument becomes part of a displayed message under the field name password. Nothing
		// is verified here; the function only builds the text.
		verifyMessage: (password: MessageValue) =>
			t('profile_delete_account_verify_message', { password }),
		sendButton: t('profile_delete_account_send_button'),
		alertConfirm: t('profile_delete_account_alert_confirm'),
		subtitle: t('profile_delete_account_subtitle'),
		formTitle: t('profile_delete_account_form_title'),
		email: t('profile_delete_account_email'),
		confirmationSentence: t('profile_delete_account_confirmation_sentence'),
	},
	paymentMethods: {
		title: t('profile_payment_methods_title'),
		headerTitle: t('profile_payment_methods_header_title'),
		headerDescription: t('profile_payment_methods_header_description'),
		delete: t('profile_payment_methods_delete'),
		expiration: t('profile_payment_methods_expiration'),
		add: t('profile_payment_methods_add'),
		default: t('profile_payment_methods_default'),
		emptyTitle: t('profile_payment_methods_empty_title'),
		deleteConfirm: t('profile_payment_methods_delete_confirm'),
		loading: t('profile_payment_methods_loading'),
		setPreferred: t('profile_payment_methods_set_preferred'),
		save: t('profile_payment_methods_save'),
	},
	tiktok: {
		title: t('profile_tiktok_title'),
		summary: {
			title: t('profile_tiktok_summary_title'),
			// The highlight is a parameter, and noVideosHighlight is a separate entry that is not
			// inserted automatically. This lets the caller pass the fragment in whatever
			// MessageValue form it needs.
			noVideos: (highlight: MessageValue) => t('profile_tiktok_summary_no_videos', { highlight }),
			noVideosHighlight: t('profile_tiktok_summary_no_videos_highlight'),
			tier: t('profile_tiktok_summary_tier'),
			// The three parameters have the same type, so the compiler cannot catch a swapped
			// order. The order is tier, views, credit.
			tierLevel: (tier: MessageValue, views: MessageValue, credit: MessageValue) =>
				t('profile_tiktok_summary_tier_level', { tier, views, credit }),
			// Takes tier and views in the same order as tierLevel, but no credit.
			nextUpTier: (tier: MessageValue, views: MessageValue) =>
				t('profile_tiktok_summary_next_up_tier', { tier, views }),
			qualifyingVideos: t('profile_tiktok_summary_qualifying_videos'),
			totalLifetimeViews: t('profile_tiktok_summary_total_lifetime_views'),
			currentTarvolinCredit: t('profile_tiktok_summary_current_tarvolin_credit'),
			// condition fills the variable part of the locked message. As with noVideos, the
			// matching text, currentTarvolinCreditLockedCondition, is stored apart and has to be
			// passed in by the caller.
			currentTarvolinCreditLocked: (condition: MessageValue) =>
				t('profile_tiktok_summary_current_tarvolin_credit_locked', { condition }),
			currentTarvolinCreditLockedCondition: t(
				'profile_tiktok_summary_current_tarvolin_credit_locked_condition',
			),
			// Expects a finished relative time, not a date: no time arithmetic happens here, and
			// the text does not update itself as time passes.
			lastUpdated: (formattedTimeAgo: MessageValue) =>
				t('profile_tiktok_summary_last_updated', { formattedTimeAgo }),
			connect: t('profile_tiktok_summary_connect'),
			sync: t('profile_tiktok_summary_sync'),
			// Needs a username on each call; the neighbouring sync entry is the wording without
			// one.
			syncUsername: (username: MessageValue) =>
				t('profile_tiktok_summary_sync_username', { username }),
			synced: t('profile_tiktok_summary_synced'),
			// link stands for the variable part of the sentence, and addLatestInformationLink
			// holds a separate text that this function does not read.
			addLatestInformation: (link: MessageValue) =>
				t('profile_tiktok_summary_add_latest_information', { link }),
			addLatestInformationLink: t('profile_tiktok_summary_add_latest_information_link'),
			views: t('profile_tiktok_summary_views'),
			credits: t('profile_tiktok_summary_credits'),
			username: t('profile_tiktok_summary_username'),
			verified: t('profile_tiktok_summary_verified'),
			syncSuccess: t('profile_tiktok_summary_sync_success'),
		},
		videos: {
			title: t('profile_tiktok_videos_title'),
			noVideos: t('profile_tiktok_videos_no_videos'),
			goToSummary: t('profile_tiktok_videos_go_to_summary'),
			// A function, whereas summary.views is a plain message, so the two cannot be swapped
			// without changing the call site. The view count is passed on without going through
			// formattedNumber.
			views: (views: MessageValue) => t('profile_tiktok_videos_views', { views }),
			// Does not translate a status code. The caller first picks statusValid, statusInvalid
			// or statusPending, or another value, and passes it in.
			status: (status: MessageValue) => t('profile_tiktok_videos_status', { status }),
			statusValid: t('profile_tiktok_videos_status_valid'),
			statusInvalid: t('profile_tiktok_videos_status_invalid'),
			statusPending: t('profile_tiktok_videos_status_pending'),
		},
	},
};
