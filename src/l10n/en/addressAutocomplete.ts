/**
 * Texts for an address search: its heading, the hint in the empty field and the message when
 * nothing matches.
 */
export const addressAutocomplete = {
	address_autocomplete_header: 'Address',
	address_autocomplete_placeholder: 'Search for Address',
	address_autocomplete_no_results: "We didn't recognize that location.",
} as const;
