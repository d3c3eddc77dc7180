import type { FareClass } from '@/core/passengers/FareClass';

/** The search that the results on screen answer, as other screens receive it. */
export interface FlightSearchRequest {
	src: string;
	dst: string;
	/** "YYYY-MM-DD", like `whenBack`. */
	when?: string | null;
	whenBack?: string | null;
	counts: PassengerCountsField;
	fareClass?: FareClass;
}

/** Passenger counts as the backend spells them. */
export interface PassengerCountsField {
	adults?: number;
	children?: number;
	infants_lap?: number;
	infants_seat?: number;
}
