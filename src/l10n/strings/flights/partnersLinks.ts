import { formattedNumber, Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';

const { t } = Localization;

export const partnersLinks = {
	step: (number: MessageValue) => t('flights_booking_partners_links_step', { number }),
	bookingLinks: t('flights_booking_partners_links_booking_links'),
	directBookingTitle: t('flights_booking_partners_links_direct_booking_title'),
	alternateBookingTitle: t('flights_booking_partners_links_alternate_booking_title'),
	alternateBookingStep1: (count: number) =>
		t('flights_booking_partners_links_alternate_booking_step_1', formattedNumber(count)),
	alternateBookingStep1V2: t('flights_booking_partners_links_alternate_booking_step_1_v2'),
	alternateBookingStep3: t('flights_booking_partners_links_alternate_booking_step_3'),
	alternateBookingStep3V2: t('flights_booking_partners_links_alternate_booking_step_3_v2'),
	priceDiscrepancyNotice: t('flights_booking_partners_links_price_discrepancy_notice'),
	tipsTitle: t('flights_booking_partners_links_tips_title'),
	tipsText1: t('flights_booking_partners_links_tips_text_1'),
	tipsText1V2: t('flights_booking_partners_links_tips_text_1_v2'),
	tipsText2: t('flights_booking_partners_links_tips_text_2'),
	tipsText3: t('flights_booking_partners_links_tips_text_3'),
	alternateBookingStep2: {
		title: t('flights_booking_partners_links_alternate_booking_step_2_title'),
		from: t('flights_booking_partners_links_alternate_booking_step_2_from'),
		to: t('flights_booking_partners_links_alternate_booking_step_2_to'),
		oneWay: t('flights_booking_partners_links_alternate_booking_step_2_one_way'),
		type: t('flights_booking_partners_links_alternate_booking_step_2_type'),
		roundTrip: t('flights_booking_partners_links_alternate_booking_step_2_round_trip'),
		date: t('flights_booking_partners_links_alternate_booking_step_2_date'),
		departureDate: t('flights_booking_partners_links_alternate_booking_step_2_departure_date'),
		returnDate: t('flights_booking_partners_links_alternate_booking_step_2_return_date'),
	},
};
