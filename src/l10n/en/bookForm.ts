/**
 * Button texts for paying. The amount must come already formatted, since the text adds no currency
 * sign.
 */
export const bookForm = {
	book_form_book_now_for: 'Book now for {{amount}}',
	book_form_pay_with_credit_card: 'Pay with Credit Card',
} as const;
