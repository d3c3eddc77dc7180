/*
 * Maps each kind of place to the title, the placeholder and the picture for an empty result that
 * the picker shows. The record type demands an entry for each direction, so a new one doesn't
 * compile until its texts are here.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import type { PictureSource } from '@/ui/images/PictureSource';
import type { SuggestionDirection } from '../../routes';

/**
 * The strings are read once, when this module loads.
 */
const { suggestions, homeAirport } = LocalizedStrings;

/**
 * Cars and the home airport have no picture of their own, so users of noResults must accept
 * undefined.
 */
type PlaceTexts = { title: string; placeholder: string; noResults?: PictureSource };

/** The picker's texts for each kind of place. */
export const placeTexts: Record<SuggestionDirection, PlaceTexts> = {
	source: {
		title: suggestions.flightsSourceTitle,
		placeholder: suggestions.flightsTopTextFieldPlaceholder,
		noResults: Images.flights.noResults,
	},
	destination: {
		title: suggestions.flightsDestinationTitle,
		placeholder: suggestions.flightsBottomTextFieldPlaceholder,
		noResults: Images.flights.noResults,
	},
	carsSource: {
		title: suggestions.carsSourceTitle,
		placeholder: suggestions.carsSourceTitle,
	},
	carsDestination: {
		title: suggestions.carsDestinationTitle,
		placeholder: suggestions.carsDestinationTitle,
	},
	hotel: {
		title: suggestions.hotelsTitle,
		placeholder: suggestions.hotelsTextFieldPlaceholder,
		noResults: Images.hotels.noResults,
	},
	homeAirport: {
		title: homeAirport.title,
		placeholder: suggestions.homeAirportTextFieldPlaceholder,
	},
};
