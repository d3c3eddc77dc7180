/** An address on one line; empty if there is none. */
export type BillingAddress = {
	formatted_address: string;
	/** From the address search. Absent if the address was typed or changed. */
	address_components?: { types: string[]; short_name: string; long_name?: string }[];
};

/** The parts of an address in the backend's form. Unknown parts are kept. */
export type AddressComponents = {
	line_1?: string | null;
	city?: string | null;
	/** A code of `AddressFields` for the United States and Canada, free text elsewhere. */
	state?: string | null;
	zipcode?: string | null;
	/** Two letters, a key of `Countries`. */
	country?: string | null;
};

/** Joins the parts on one line, without empty ones. */
export const formatAddress = ({ line_1, city, state, zipcode, country }: AddressComponents) =>
	[line_1, city, state, zipcode, country].filter((part) => part?.trim()).join(', ');

const usual = ['US', 'CA'];

/** The countries of most customers, with the phone's own country first. */
export const likelyCountries = (home?: string) =>
	!home || usual.includes(home) ? usual : [home, ...usual];
