/*
 * Provides the texts for searching flights, hotels, stays and cars, split into four exports: the
 * search form, the suggestion lists, the calendar and the deals list. Fixed messages are resolved
 * once at import. Functions handle the variable ones, with counts sent through formattedNumber and
 * places or dates passed to t as named fields.
 */
import { formattedNumber, inCapitals, Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const search = {
	typeFlights: t('search_type_flights'),
	typeHotels: t('search_type_hotels'),
	typeStays: t('search_type_stays'),
	typeCards: t('search_type_cars'),
	suggestedSearches: t('search_suggested_searches'),
	suggestedHotelTonight: t('search_suggested_hotel_tonight'),
	hotelCityPlaceholder: t('search_hotel_city_placeholder'),
	carsPickupTime: t('search_cars_pickup_time'),
	carsDropoffTime: t('search_cars_dropoff_time'),
	carsAddDropoff: t('search_cars_add_dropoff'),
	// country is inserted as given; no lookup turns a country code into a name here.
	carsDriversLicense: (country: MessageValue) => t('search_cars_drivers_license', { country }),
	carsSameDropoff: t('search_cars_same_dropoff'),
	airlineMiles: t('search_airline_miles'),
	airlineMilesBeta: t('search_airline_miles_beta'),
	button: {
		searchFlights: t('search_button_search_flights'),
		searchHotels: t('search_button_search_hotels'),
		searchStays: t('search_button_search_stays'),
		searchCars: t('search_button_search_cars'),
		checkPrices: t('search_button_check_prices'),
		viewMore: t('search_button_view_more'),
	},
};

/**
 * suggestions.ts also exports an object called suggestions with the same property names and
 * message keys. They are separate objects, so a change to one has to be repeated in the other if
 * both are to stay alike. The wildcard code is put through inCapitals here and through toUpperCase
 * there.
 */
export const suggestions = {
	defaultCityName: t('suggestions_default_city_name'),
	defaultCityID: t('suggestions_default_city_id'),
	flightWildcardCode: inCapitals(t('suggestions_flight_wildcard_code')),
	flightWildcardDescription: t('suggestions_flight_wildcard_description'),
	flightWildcardName: t('suggestions_flight_wildcard_name'),
	headerTitle: t('suggestions_header_title'),
	noResults: t('suggestions_no_results'),
	// Expects the raw count, since formatting happens inside; a value that is already a formatted
	// string does not fit the number type.
	numberOfHotels: (count: number) => t('suggestions_number_of_hotels', formattedNumber(count)),
	// Reads a deals key, the same one deals.fromToLabel uses, so editing that message changes both
	// labels.
	fromToLabel: (from: MessageValue, to: MessageValue) => t('deals_from_to_label', { from, to }),
	recentSearchesHeaderTitle: t('suggestions_recent_searches_header_title'),
	// Has the same parameters as fromToLabel but its own key, so the two wordings can differ.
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
	// Builds the text for a given count, while modal.travelers is a fixed message that takes no
	// number.
	travelers: (count: number) => t('suggestions_travelers', formattedNumber(count)),
	modal: {
		travelers: t('suggestions_modal_travelers'),
		class: t('suggestions_modal_class'),
		done: t('suggestions_modal_done'),
	},
};

export const calendar = {
	headerTitle: t('calendar_header_title'),
	oneWay: t('calendar_one_way'),
	roundTrip: t('calendar_round_trip'),
	lineGraphPrices: t('calendar_line_graph_prices'),
	// departure is the date already chosen, passed in display form because it is not formatted
	// here.
	selectReturnDate: (departure: MessageValue) => t('calendar_select_return_date', { departure }),
	noResults: t('calendar_no_results'),
};

export const deals = {
	title: t('deals_title'),
	searchTextFieldPlaceholder: t('deals_search_text_field_placeholder'),
	// from comes first and to second. Both are MessageValue, so reversing them compiles but swaps
	// the places in the label.
	fromToLabel: (from: MessageValue, to: MessageValue) => t('deals_from_to_label', { from, to }),
	tarvolinRate: t('deals_tarvolin_rate'),
	loadingDeals: t('deals_loading_deals'),
};
