/** An address on one line; an empty text when there is none. */
export type BillingAddress = {
	formatted_address: string;
	/** As the address search gives them. Only for a place that was picked there and not changed since. */
	address_components?: { types: string[]; short_name: string; long_name?: string }[];
};

/** The parts of an address as the backend reads them; further ones that it sends are kept. */
export type AddressComponents = {
	line_1?: string | null;
	city?: string | null;
	/** A code of `AddressFields` for the United States and Canada, free text elsewhere. */
	state?: string | null;
	zipcode?: string | null;
	/** Two letters, a key of `Countries`. */
	country?: string | null;
};

/** The parts on one line, without those that say nothing. */
export const formatAddress = ({ line_1, city, state, zipcode, country }: AddressComponents) =>
	[line_1, city, state, zipcode, country].filter((part) => part?.trim()).join(', ');

const usual = ['US', 'CA'];

/** The countries that most customers live in, below the one where this phone is at home. */
export const likelyCountries = (home?: string) =>
	!home || usual.includes(home) ? usual : [home, ...usual];
