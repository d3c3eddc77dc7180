import type { LiveParam } from '@/navigation/LiveParam';
import type { PickedPlace } from './SuggestionProps';

/** The place that is asked for. */
export type SuggestionDirection =
	'source' | 'destination' | 'carsSource' | 'carsDestination' | 'hotel' | 'homeAirport';

/** What opens the place picker. */
export type LocationSuggestionsParams = {
	direction: SuggestionDirection;
	/** Called when the picker has closed; a flight's place comes out of `convertMetaTypeToSuggestion`. */
	onPress: LiveParam<(picked: PickedPlace) => void>;
	/** Doesn't offer "Anywhere". */
	hideWildcard?: boolean;
	/** A place that would make no sense. */
	slugToIgnore?: string;
};
