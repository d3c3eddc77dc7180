import type { LiveParam } from '@/navigation/LiveParam';

/** What opens the hidden-city warnings; names that nobody knows are empty. */
export type HiddenCityNotesParams = {
	/** Where the traveller gets off. */
	destinationCity: string;
	destinationAirportCode: string;
	/** Where the ticket ends, and checked bags with it. */
	finalDestinationCity: string;
	/** Names of the countries on the trip besides the one it starts in; with any, the trip is international. */
	nonOriginCountries: string[];
	/** All is accepted. The warnings stay until they are closed with the function that is handed over. */
	onComplete: LiveParam<(closeWarnings: () => void) => void>;
	/** The traveller has thought better of it; the warnings close by themselves. */
	onClose?: LiveParam<() => void>;
};
