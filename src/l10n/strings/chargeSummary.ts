/*
 * Supplies the labels of a price breakdown. Fixed labels are resolved at load, while the traveler
 * counts are functions that run the number through formattedNumber and hand the result to t.
 */
import { formattedNumber } from '../formattedNumber';
import { Localization } from '../Localization';

const { t } = Localization;

export const chargeSummary = {
	// What formattedNumber returns serves as the whole parameter argument, so its property names
	// have to match the placeholders in the message.
	numberOfAdults: (count: number) => t('charge_summary_number_of_adults', formattedNumber(count)),
	numberOfChildren: (count: number) =>
		t('charge_summary_number_of_children', formattedNumber(count)),
	// Uses its own key, separate from infants with a seat.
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
