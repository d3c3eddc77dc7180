/*
 * Supplies the payment form texts; the subtitle is built on demand from two messages.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const paymentInformation = {
	billingPlaceholder: t('payment_information_billing_placeholder'),
	namePlaceholder: t('payment_information_name_placeholder'),
	// The inner t runs first and its result fills processor in the outer message. Omitting
	// viaPartner counts as false, so subtitle() names the airline and subtitle(true) names the
	// partner.
	subtitle: (viaPartner?: boolean) =>
		t('payment_information_subtitle', {
			processor: t(
				viaPartner ? 'payment_information_our_partner' : 'payment_information_the_airline',
			),
		}),
	title: t('payment_information_title'),
};
