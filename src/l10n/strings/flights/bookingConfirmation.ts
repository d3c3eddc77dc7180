import { Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';
import { tiktok } from './tiktok';

const { t } = Localization;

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
