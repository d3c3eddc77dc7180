/**
 * Texts for the terms of a booking. The first one breaks off before the name of the terms and has
 * no space at its end, so whatever joins the two has to add one.
 */
export const disclaimer = {
	disclaimer_by_clicking: 'By clicking the button, you agree to the',
	disclaimer_reservation_currency: 'This reservation will be processed in {{currency}} currency.',
	disclaimer_terms_and_agreements: 'Terms & Agreements',
} as const;
