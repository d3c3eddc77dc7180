export const disclaimer = {
	disclaimer_by_clicking: 'TODO disclaimer by clicking',
	disclaimer_reservation_currency: 'TODO disclaimer reservation currency {{currency}}',
	disclaimer_terms_and_agreements: 'TODO disclaimer terms and agreements',
} as const;
