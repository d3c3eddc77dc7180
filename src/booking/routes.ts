import type { LiveParam } from '@/navigation/LiveParam';
import type { BillingAddress } from './model/BillingAddress';

export type BookingRoutes = {
	AddressAutocomplete: AddressAutocompleteParams;
};

/**
 * What every checkout opens: the address search, and the sign-in with the screens that may follow.
 * Each checkout loads its screens ahead, since a screen that can't be loaded would end it.
 */
export const sharedCheckoutScreens = [
	'AddressAutocomplete',
	'Auth',
	'ActivateAccount',
	'HomeAirport',
] as const;

/** The parameters of the address search. */
export type AddressAutocompleteParams = {
	/** Called after the search has closed, with a place or with the typed text on one line. */
	onSelectPlace: LiveParam<(place: BillingAddress) => void>;
};
