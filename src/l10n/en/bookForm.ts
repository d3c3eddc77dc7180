export const bookForm = {
	book_form_book_now_for: 'TODO book form book now for {{amount}}',
	book_form_pay_with_credit_card: 'TODO book form pay with credit card',
} as const;
