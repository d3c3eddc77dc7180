import { Constants } from '@/core/constants/Constants';
import { mapAirportCodeToSuggestion } from './mapAirportCodeToSuggestion';

/** Stands for the airport next to the user until it is known. */
export const currentLocationFlightSuggestion = mapAirportCodeToSuggestion(
	Constants.CURRENT_LOCATION_REPLACEMENT,
);
