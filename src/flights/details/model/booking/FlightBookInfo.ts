/** What the backend tells about the trip of a booking session. */
export interface FlightBookInfo {
	/** The traveller has to accept the warnings before anything is booked. */
	isHiddenCity: boolean;
	/** Names of the countries on the trip besides the one it starts in. */
	nonOriginCountries: string[];
	/** City names by airport code. */
	cities: Record<string, string>;
	/** Airport where the ticket ends, beyond a hidden city. */
	to: string;
}
