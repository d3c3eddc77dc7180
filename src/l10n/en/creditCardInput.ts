/**
 * Hints for the fields of a payment card; the one for the expiry date shows the expected format.
 */
export const creditCardInput = {
	credit_card_input_cvc: 'CVC',
	credit_card_input_expiry: 'MM/YY',
	credit_card_input_number: 'Card Number',
} as const;
