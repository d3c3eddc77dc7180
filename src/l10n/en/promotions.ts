/**
 * Holds the English texts for promo codes. Just `promotions_valid_until` takes a value: with "3
 * May" as `date` it becomes "Valid until 3 May", so the date must come in already written out.
 */
export const promotions = {
	promotions_title: 'Promotions',
	promotions_header1: 'Select or enter promo code',
	promotions_header2: 'This promo code will be applied to your summary of charges',
	promotions_placeholder: 'Enter Promo Code',
	promotions_add: 'Add Promo',
	promotions_apply: 'Apply promo code',
	promotions_valid_until: 'Valid until {{date}}',
	promotions_invalid_code: 'Provided code is invalid',
	promotions_claim: 'Claim Promo',
	promotions_claimed_message: 'Your promo code was applied to Exclusive Rate hotels.',
} as const;
