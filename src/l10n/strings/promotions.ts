/*
 * Supplies the promotions screen texts. They are looked up once at load, except the validity
 * message, which is built for each date.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const promotions = {
	title: t('promotions_title'),
	header1: t('promotions_header1'),
	header2: t('promotions_header2'),
	placeholder: t('promotions_placeholder'),
	add: t('promotions_add'),
	apply: t('promotions_apply'),
	// The date is passed through without formatting, so the caller decides how it reads.
	validUntil: (date: MessageValue) => t('promotions_valid_until', { date }),
	invalidCode: t('promotions_invalid_code'),
	claim: t('promotions_claim'),
	claimedMessage: t('promotions_claimed_message'),
};
