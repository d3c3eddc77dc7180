/*
 * Supplies booking disclaimer texts; the currency notice is a function because its value arrives
 * at call time.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const disclaimer = {
	byClicking: t('disclaimer_by_clicking'),
	reservationCurrency: (currency: MessageValue) =>
		t('disclaimer_reservation_currency', { currency }),
	termsAndAgreements: t('disclaimer_terms_and_agreements'),
};
