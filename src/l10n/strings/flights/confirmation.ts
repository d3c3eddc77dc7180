import { formattedNumber, Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';

const { t } = Localization;

const tiktok = {
	title: t('flights_booking_confirmation_tiktok_title'),
	subtitle: (count: number, price: MessageValue) =>
		t('flights_booking_confirmation_tiktok_subtitle', { ...formattedNumber(count), price }),
	buttonNotConnected: t('flights_booking_confirmation_tiktok_button_not_connected'),
	buttonConnected: t('flights_booking_confirmation_tiktok_button_connected'),
	landing: {
		title: t('flights_booking_confirmation_tiktok_landing_title'),
		header: t('flights_booking_confirmation_tiktok_landing_header'),
		description: (count: number, price: MessageValue) =>
			t('flights_booking_confirmation_tiktok_landing_description', {
				...formattedNumber(count),
				price,
			}),
		descriptionHighlight: (count: number, price: MessageValue) =>
			t('flights_booking_confirmation_tiktok_landing_description_highlight', {
				...formattedNumber(count),
				price,
			}),
		tarvolinHashtag: t('flights_booking_confirmation_tiktok_landing_description_hashtag'),
		connect: t('flights_booking_confirmation_tiktok_landing_connect'),
		viewDashboard: t('flights_booking_confirmation_tiktok_landing_view_dashboard'),
		readyToEarn: t('flights_booking_confirmation_tiktok_landing_ready_to_earn'),
		postHeader: t('flights_booking_confirmation_tiktok_landing_post_header'),
		postDescription: t('flights_booking_confirmation_tiktok_landing_post_description'),
		linkAccountHeader: t('flights_booking_confirmation_tiktok_landing_link_account_header'),
		linkAccountDescription: t(
			'flights_booking_confirmation_tiktok_landing_link_account_description',
		),
		earnCreditHeader: t('flights_booking_confirmation_tiktok_landing_earn_credit_header'),
		earnCreditDescription: (price: MessageValue) =>
			t('flights_booking_confirmation_tiktok_landing_earn_credit_description', { price }),
		rewardsLadderHeader: t('flights_booking_confirmation_tiktok_landing_rewards_ladder_header'),
		rewardsLadderDescription: t(
			'flights_booking_confirmation_tiktok_landing_rewards_ladder_description',
		),
		simulateHeader: t('flights_booking_confirmation_tiktok_landing_simulate_header'),
		currentSimulatedViews: t('flights_booking_confirmation_tiktok_landing_current_simulated_views'),
		potentialTravelCredit: t('flights_booking_confirmation_tiktok_landing_potential_travel_credit'),
		lifetimeViews: t('flights_booking_confirmation_tiktok_landing_lifetime_views'),
		totalCredit: t('flights_booking_confirmation_tiktok_landing_total_credit'),
		hundredMillionViewsDescription: (numberOfViews: MessageValue, price: MessageValue) =>
			t('flights_booking_confirmation_tiktok_landing_100_million_views_description', {
				numberOfViews,
				price,
			}),
		connectAccountHeader: t('flights_booking_confirmation_tiktok_landing_connect_account_header'),
		connectAccountDescription: t(
			'flights_booking_confirmation_tiktok_landing_connect_account_description',
		),
		connectAccountTerms: t('flights_booking_confirmation_tiktok_landing_connect_account_terms'),
	},
	fallback: {
		linkAccount: t('flights_booking_confirmation_tiktok_fallback_link_account'),
		usernamePlaceholder: t('flights_booking_confirmation_tiktok_fallback_username_placeholder'),
		proceedButton: t('flights_booking_confirmation_tiktok_fallback_proceed_button'),
		addTemporaryVerificationCode: t(
			'flights_booking_confirmation_tiktok_fallback_add_temporary_verification_code',
		),
		copyCodeButton: t('flights_booking_confirmation_tiktok_fallback_copy_code_button'),
		pasteEmojis: t('flights_booking_confirmation_tiktok_fallback_paste_emojis'),
		verifyButton: t('flights_booking_confirmation_tiktok_fallback_verify_button'),
		verificationError: t('flights_booking_confirmation_tiktok_fallback_verification_error'),
	},
};

export const bookingConfirmation = {
	title: t('flights_booking_confirmation_title'),
	header: t('flights_booking_confirmation_header'),
	headerPartner: (partner: MessageValue) =>
		t('flights_booking_confirmation_header_partner', { partner }),
	pending: t('flights_booking_confirmation_pending'),
	locator: t('flights_booking_confirmation_locator'),
	support: (phone: MessageValue) => t('flights_booking_confirmation_support', { phone }),
	leaveRating1: t('flights_booking_confirmation_leaverating1'),
	leaveRating2: t('flights_booking_confirmation_leaverating2'),
	description: {
		start: t('flights_booking_confirmation_description_start'),
		locator: (recordLocator: MessageValue) =>
			t('flights_booking_confirmation_description_locator', { recordLocator }),
		end: t('flights_booking_confirmation_description_end'),
		partner: {
			tarv: t('flights_booking_confirmation_description_partner_tarv'),
			partnerPhone: (partner: MessageValue, supportNumber: MessageValue) =>
				t('flights_booking_confirmation_description_partner_phone', { partner, supportNumber }),
			partner: (partner: MessageValue) =>
				t('flights_booking_confirmation_description_partner_partner', { partner }),
			defaultPhone: (supportNumber: MessageValue) =>
				t('flights_booking_confirmation_description_default_phone', { supportNumber }),
			default: t('flights_booking_confirmation_description_partner_default'),
		},
		refund: {
			today: t('flights_booking_confirmation_description_refund_today'),
			other: (hours: MessageValue) =>
				t('flights_booking_confirmation_description_refund_other', { hours }),
		},
	},
	pendingDescription: {
		start: t('flights_booking_confirmation_pending_description_start'),
		locator: (reference: MessageValue) =>
			t('flights_booking_confirmation_pending_description_locator', { reference }),
		end: t('flights_booking_confirmation_pending_description_end'),
		partner: {
			tarv: t('flights_booking_confirmation_pending_description_partner_tarv'),
			partnerPhone: (partner: MessageValue, supportNumber: MessageValue) =>
				t('flights_booking_confirmation_pending_description_partner_partner_phone', {
					partner,
					supportNumber,
				}),
			partner: (partner: MessageValue) =>
				t('flights_booking_confirmation_pending_description_partner_partner', { partner }),
		},
	},
	promo: {
		ribbonText: t('flights_booking_confirmation_promo_countdown_ribbon_text'),
		desc: t('flights_booking_confirmation_promo_countdown_desc'),
		tapToCopy: t('flights_booking_confirmation_promo_countdown_tap_to_copy'),
		countdownTitle: t('flights_booking_confirmation_promo_countdown_title'),
		redeem: t('flights_booking_confirmation_promo_redeem'),
		disclaimer: t('flights_booking_confirmation_promo_disclaimer'),
		disclaimerHighlight: t('flights_booking_confirmation_promo_disclaimer_highlight'),
		days: t('flights_booking_confirmation_promo_days'),
		hours: t('flights_booking_confirmation_promo_hours'),
		minutes: t('flights_booking_confirmation_promo_minutes'),
		seconds: t('flights_booking_confirmation_promo_seconds'),
	},
	tiktok,
};
