/*
 * Holds two booking form texts, one resolved at load and one awaiting an amount.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const bookForm = {
	bookNowFor: (amount: MessageValue) => t('book_form_book_now_for', { amount }),
	payWithCreditCard: t('book_form_pay_with_credit_card'),
};
