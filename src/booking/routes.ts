import type { LiveParam } from '@/navigation/LiveParam';
import type { BillingAddress } from './model/BillingAddress';

export type BookingRoutes = {
	AddressAutocomplete: AddressAutocompleteParams;
};

/** The parameters of the address search. */
export type AddressAutocompleteParams = {
	/** Called after the search has closed, with a place or with the typed text on one line. */
	onSelectPlace: LiveParam<(place: BillingAddress) => void>;
};
