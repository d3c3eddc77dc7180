/*
 * Resolves the three card field placeholders once, at module load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const creditCardInput = {
	cvcPlaceholder: t('credit_card_input_cvc'),
	expiryPlaceholder: t('credit_card_input_expiry'),
	numberPlaceholder: t('credit_card_input_number'),
};
