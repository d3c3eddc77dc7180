/*
 * Assembles the text tree for flight search, details, sharing, price tracking and confirmation.
 * Most entries are resolved by t during module load, and those with a variable part are functions
 * called later. Counts go through formattedNumber, while prices, times and places are forwarded by
 * name without formatting. The booking subtree is imported from its own module, which is evaluated
 * before this object is built, and is attached at the end.
 */
import { formattedNumber } from '../formattedNumber';
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';
import { booking } from './flights/booking';

const { t } = Localization;

export const flights = {
	promoTotal: t('flights_promo_total'),
	// Expects a duration already turned into display text or a plain value, since no hours or
	// minutes are computed here.
	layover: (time: MessageValue) => t('flights_layover', { time }),
	// City and code are separate placeholders, so a translation may order them freely, but callers
	// must keep the order time, city, code.
	layoverIn: (time: MessageValue, city: MessageValue, cityCode: MessageValue) =>
		t('flights_layover_in', { time, city, cityCode }),
	shortLayover: t('flights_short_layover'),
	baggageRecheck: t('flights_baggage_recheck'),
	selfTransferTip: t('flights_self_transfer_tip'),
	selfTransfer: t('flights_self_transfer'),
	separateTickets: t('flights_separate_tickets'),
	// The version with an amount; separateTickets is the fixed text for when no savings figure is
	// at hand.
	separateTicketsSave: (savings: MessageValue) => t('flights_separate_tickets_save', { savings }),
	separateTicketsInfo: t('flights_separate_tickets_info'),
	separateTicketsInfoPrefix: t('flights_separate_tickets_info_prefix'),
	moreInfo: t('flights_more_info'),
	resetFiltersButton: t('flights_reset_filters_button'),
	noResults: t('flights_no_results'),
	tarvolinRate: t('flights_tarvolin_rate'),
	// The value is not scaled or given a unit here, so it must already be the figure meant for
	// display.
	tarvolinRateOff: (value: MessageValue) => t('flights_tarvolin_rate_off', { value }),
	// Zero takes the same path as other counts: there is no special branch for a nonstop flight,
	// so any distinct wording has to come from the message lookup.
	numberOfStops: (count: number) => t('flights_number_of_stops', formattedNumber(count)),
	departingFlightHeader: t('flights_departing_flight_header'),
	departingOnewayFlightHeader: t('flights_departing_oneway_flight_header'),
	departingSelectedFlightHeader: t('flights_departing_selected_flight_header'),
	departingSelectedFlightHeaderChangeButton: t(
		'flights_departing_selected_flight_header_change_button',
	),
	returningFlightHeader: t('flights_returning_flight_header'),
	totalCost: t('flights_total_cost'),
	tripDetails: t('flights_trip_details'),
	priceHistory: t('flights_price_history'),
	bookNow: t('flights_book_now'),
	noCheckedBag: t('flights_no_checked_bag'),
	// The count is expected as a number, with no Number conversion as in the dashboard's leadTime,
	// so a numeric string is rejected by the type checker.
	numberOfTravelers: (count: number) => t('flights_number_of_travelers', formattedNumber(count)),
	// Here the airport code is named code, while layoverIn calls its own cityCode; the names
	// follow the respective messages and cannot be swapped.
	changeAirport: (city: MessageValue, code: MessageValue) =>
		t('flights_change_airport', { city, code }),
	// Departing and returning legs have separate keys although both take a price, so the wording
	// can differ by leg.
	bookDeparting: (price: MessageValue) => t('flights_book_departing', { price }),
	bookReturning: (price: MessageValue) => t('flights_book_returning', { price }),
	hiddenCity: t('flights_hidden_city'),
	multipleAirlines: t('flights_multiple_airlines'),
	// Needs both ends of the route, in the order from, to. The email subject below keeps the same
	// order.
	shareText: (from: MessageValue, to: MessageValue) => t('flights_share_text', { from, to }),
	// A wildcard search has no fixed destination, so just the origin is passed and a different key
	// is used.
	shareWildcardText: (from: MessageValue) => t('flights_wildcard_share_text', { from }),
	shareEmailSubject: (from: MessageValue, to: MessageValue) =>
		t('flights_share_email_subject', { from, to }),
	// Takes the destination alone, the reverse of the wildcard variants, which take the origin
	// alone.
	shareFromListEmailSubject: (to: MessageValue) => t('flights_list_share_email_subject', { to }),
	shareWildcardEmailSubject: (from: MessageValue) =>
		t('flights_wildcard_share_email_subject', { from }),
	hiddenCityExplanationTitle: t('flights_hidden_city_explanation_title'),
	// The destination is inserted into the explanation when called, while the matching title needs
	// no value and is already resolved.
	hiddenCityExplanationDetails: (destination: MessageValue) =>
		t('flights_hidden_city_explanation_details', { destination }),
	hiddenCitySavings: (savings: MessageValue) => t('flights_hidden_city_savings', { savings }),
	wildcard: {
		header: t('flights_wildcard_header'),
		price: (price: MessageValue) => t('flights_wildcard_price', { price }),
		viewFlights: t('flights_wildcard_view_flights'),
		hotelsHeader: t('flights_wildcard_hotels_header'),
		// Passes two figures, a price and a percentage, under the names price and percents.
		// Neither is computed from the other here, so the caller must keep them consistent.
		hotelsDescription: (price: MessageValue, percents: MessageValue) =>
			t('flights_wildcard_hotels_description', { price, percents }),
	},
	favorites: {
		trackButtonTitle: t('flights_favorites_track_button_title'),
		untrackButtonTitle: t('flights_favorites_untrack_button_title'),
		trackTitle: t('flights_favorites_track_title'),
		// The price is captured in the text at the moment of the call; a later price change needs
		// a new call. The untrack message needs no price and is a fixed entry.
		trackMessage: (price: MessageValue) => t('flights_favorites_track_message', { price }),
		untrackTitle: t('flights_favorites_untrack_title'),
		untrackMessage: t('flights_favorites_untrack_message'),
		addNewAlert: t('flights_favorites_add_new_alert'),
		removeAlert: t('flights_favorites_remove_alert'),
	},
	pricePrediction: {
		titleBuy: t('flights_price_prediction_title_buy'),
		titleWatch: t('flights_price_prediction_title_watch'),
		descriptionBuy: t('flights_price_prediction_description_buy'),
		descriptionWatch: t('flights_price_prediction_description_watch'),
	},
	bookOtherFlightReminder: {
		titleReturning: t('flights_book_other_flight_reminder_title_returning'),
		titleDeparting: t('flights_book_other_flight_reminder_title_departing'),
		titleBigDeparting: t('flights_book_other_flight_reminder_title_big_departing'),
		titleBigReturning: t('flights_book_other_flight_reminder_title_big_returning'),
		textBigDeparting: t('flights_book_other_flight_reminder_text_big_departing'),
		textBigReturning: t('flights_book_other_flight_reminder_text_big_returning'),
	},
	confirmation: {
		// The one entry in this group that needs a value; the rest are ready to read without a
		// call.
		title: (destination: MessageValue) => t('flights_confirmation_title', { destination }),
		send: t('flights_confirmation_send'),
		resendTitle: t('flights_confirmation_resend_title'),
		resendDescription: t('flights_confirmation_resend_description'),
		resendSuccess: t('flights_confirmation_resend_success'),
		retry: t('flights_confirmation_retry'),
		cancelSubmitted: t('flights_confirmation_cancel_submitted'),
		cancellationTitle: t('flights_confirmation_cancellation_title'),
		cancellationMessage: t('flights_confirmation_cancellation_message'),
		cancellableAlwaysTitle: t('flights_confirmation_cancellable_always_title'),
		cancellableAlwaysMessage: t('flights_confirmation_cancellable_always_message'),
		customerSupport: t('flights_confirmation_customer_support'),
		cancelButton: t('flights_confirmation_cancel_button'),
		cancelButtonDescription: t('flights_confirmation_cancel_button_description'),
		ticketStatus: t('flights_confirmation_ticket_status'),
		locator: t('flights_confirmation_locator'),
		sendConfirmation: t('flights_confirmation_send_confirmation'),
	},
	booking,
};
