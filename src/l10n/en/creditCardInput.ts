export const creditCardInput = {
	credit_card_input_cvc: 'TODO credit card input cvc',
	credit_card_input_expiry: 'TODO credit card input expiry',
	credit_card_input_number: 'TODO credit card input number',
} as const;
