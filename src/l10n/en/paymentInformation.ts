/**
 * Holds the English texts of a card form. The subtitle needs a `processor`, which has to read well
 * after "passed directly to", as "our partner" does.
 */
export const paymentInformation = {
	payment_information_billing_placeholder: 'Billing Address',
	payment_information_name_placeholder: 'Name on Card',
	payment_information_subtitle:
		'Tarvolin does not retain your credit card information. Data collected in this form is passed directly to {{processor}}.',
	payment_information_our_partner: 'our partner',
	payment_information_the_airline: 'the airline',
	payment_information_title: 'Payment Information',
} as const;
