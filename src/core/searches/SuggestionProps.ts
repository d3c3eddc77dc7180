import type { AirportInfo } from '@/core/location/LocationValue';
import type { CarSuggestion } from '@/core/places/CarPlace';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import type {
	RecentCarSearch,
	RecentFlightSearch,
	RecentHotelSearch,
} from '@/core/searches/RecentSearch';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';

/** What a row of the place picker selects. */
export type PickedPlace =
	| { type: 'hint'; meta: FlightSuggestion | HotelSuggestion | CarSuggestion }
	/** The airport nearest to the user. */
	| { type: 'nearest'; meta: AirportInfo }
	/** The destination "anywhere". */
	| { type: 'wildcard'; meta: FlightSuggestion };

/** What a row below the search form selects. */
export type PickedSearch =
	| { type: 'flight'; meta: RecentFlightSearch }
	| { type: 'hotel'; meta: RecentHotelSearch }
	| { type: 'car'; meta: RecentCarSearch }
	| { type: 'favorite'; meta: FlightSearchAlert }
	/** A room in the city where the user is. */
	| { type: 'nearest'; meta: HotelSuggestion };

/** One row of a list of places or searches. */
export type SuggestionProps<Picked = PickedPlace | PickedSearch> = Picked & {
	/** Equal for the same place or search. */
	key: string;
	title: string;
	/** Shown at the right end of the title's line. */
	titleRight?: string;
	desc?: string;
	descRight?: string;
	rooms?: number;
	/** Number of travellers or hotel guests. */
	guests?: number;
	/** Path on the image server. */
	image?: string | null;
	/** A picture from the app itself, in place of `image`. */
	customIcon?: 'anywhere' | 'home';
	/** Whether the place was found by the user's location. */
	geo?: boolean;
};
