export const paymentInformation = {
	payment_information_billing_placeholder: 'TODO payment information billing placeholder',
	payment_information_name_placeholder: 'TODO payment information name placeholder',
	payment_information_subtitle: 'We send your card details safely to {{processor}}.',
	payment_information_our_partner: 'TODO payment information our partner {{viaPartner}}',
	payment_information_the_airline: 'TODO payment information the airline {{viaPartner}}',
	payment_information_title: 'TODO payment information title',
} as const;
