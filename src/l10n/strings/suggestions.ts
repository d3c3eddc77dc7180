/*
 * Supplies the texts for the suggestion lists used when choosing cities, airports, hotels and
 * dates. Fixed entries are looked up once at load, while counts and routes are handled by
 * functions that query t on each call.
 */
import { formattedNumber } from '../formattedNumber';
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

/**
 * The result of t for the wildcard code is converted with toUpperCase while this object is being
 * built, so the capitals do not depend on how the message itself is written. That call also means
 * t must return a string for this key, or loading the module fails.
 */
export const suggestions = {
	defaultCityName: t('suggestions_default_city_name'),
	defaultCityID: t('suggestions_default_city_id'),
	flightWildcardCode: t('suggestions_flight_wildcard_code').toUpperCase(),
	flightWildcardDescription: t('suggestions_flight_wildcard_description'),
	flightWildcardName: t('suggestions_flight_wildcard_name'),
	headerTitle: t('suggestions_header_title'),
	noResults: t('suggestions_no_results'),
	// Zero and one take the same path as larger counts, so any difference in wording has to come
	// from formattedNumber and t.
	numberOfHotels: (count: number) => t('suggestions_number_of_hotels', formattedNumber(count)),
	// Uses a key from the deals group, not a suggestions key.
	fromToLabel: (from: MessageValue, to: MessageValue) => t('deals_from_to_label', { from, to }),
	recentSearchesHeaderTitle: t('suggestions_recent_searches_header_title'),
	// The label for a recent flight search, kept under its own key so that its wording is
	// independent of fromToLabel.
	recentSuggestionsFlightName: (from: MessageValue, to: MessageValue) =>
		t('suggestions_recent_suggestions_flight_name', { from, to }),
	resultsHeaderTitle: t('suggestions_results_header_title'),
	hintsResults: t('suggestions_hints_results'),
	hintsRecent: t('suggestions_hints_recent'),
	hintsSuggestions: t('suggestions_hints_suggestions'),
	hotelsTextFieldPlaceholder: t('suggestions_hotels_text_field_placeholder'),
	homeAirportTextFieldPlaceholder: t('suggestions_home_airport_text_field_placeholder'),
	hotelsTitle: t('suggestions_hotels_title'),
	flightsTopTextFieldPlaceholder: t('suggestions_flights_top_text_field_placeholder'),
	flightsBottomTextFieldPlaceholder: t('suggestions_flights_bottom_text_field_placeholder'),
	flightsSourceTitle: t('suggestions_flights_source_title'),
	flightsDestinationTitle: t('suggestions_flights_destination_title'),
	carsSourceTitle: t('suggestions_cars_source_title'),
	carsDestinationTitle: t('suggestions_cars_destination_title'),
	selectDates: t('suggestions_select_dates'),
	searchButtonSearch: t('suggestions_search_button'),
	searchButtonSelect: t('suggestions_search_button_select'),
	// The count is formatted here, so callers pass a plain number.
	travelers: (count: number) => t('suggestions_travelers', formattedNumber(count)),
	modal: {
		travelers: t('suggestions_modal_travelers'),
		class: t('suggestions_modal_class'),
		done: t('suggestions_modal_done'),
	},
};
