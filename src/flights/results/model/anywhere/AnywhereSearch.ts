import type { MapArea } from '@/core/maps/MapHelpers';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** When, who, and in which cabin: known before it is known where the device is. */
export interface AnywhereJourney {
	/** "YYYY-MM-DD", as `returnDate`. */
	departureDate: string;
	/** Absent: one way. */
	returnDate?: string;
	passengers: PassengerCounts;
	fareClass: FareClass;
}

/** What the backend is asked. Two that are equal share their answer. */
export interface AnywhereSearch extends AnywhereJourney {
	/** An airport's code or the slug of another place. */
	from: string;
	/** The price isn't among them: it only hides what was found. */
	filters?: Omit<FlightFilterSet, 'price'>;
	/** Absent: the whole world. */
	area?: MapArea;
}
