import isEqual from 'fast-deep-equal';
import { createStore } from 'zustand/vanilla';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RequestType } from '@/core/backend/operations';
import { Config } from '@/core/config/Config';
import { type FlightSearch, isSameRoute, isSameSearch } from '@/core/searches/FlightSearch';
import { recentFlightSearchOf } from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import { changeFilters, clearFilters, departureFilters } from '../model/results/changeFilters';
import {
	fitFilters,
	keepUntilPriced,
	takeDepartures,
	takePrices,
} from '../model/results/departures';
import {
	foundTrips,
	needsPrices,
	newResults,
	type ResultsState,
	shownTrips,
} from '../model/results/ResultsState';
import { chooseDeparture, leaveReturns, takeReturns } from '../model/results/returns';
import { readFlights, type SearchReply } from '../model/results/SearchReply';
import { PassiveAlert, priceAlert } from './priceAlert';
import { requestDepartures, requestReturns } from './requestFlights';
import { type SearchCallbacks, SearchRounds } from './SearchRounds';
import { completePlaces } from './searchedPlaces';

/** A running flight search, from its first request to the returns of a chosen departure. */
export class FlightResults {
	readonly store;
	/** Read once when the screen opens, because a change would move everything in the rows. */
	readonly showsAirlineIcons = Config.getBooleanValue('isAirlineIconEnabled');
	#rounds = new SearchRounds((progress) => this.#set(progress));
	#pricing = new AbortController();
	#closing = new AbortController();
	#passiveAlert = new PassiveAlert();

	constructor(search: FlightSearch, filters?: FlightFilterSet) {
		this.store = createStore<ResultsState>(() => newResults(search, { filters }));
	}

	get state() {
		return this.store.getState();
	}

	async open() {
		const { search } = this.state;
		AnalyticsHelper.updateFlightSearchAttributes(
			'Flights',
			search.srcSuggestion._slug,
			search.dstSuggestion._slug,
			search.departureDate,
			search.returnDate,
		);
		this.load();
		const complete = await completePlaces(search, this.#closing.signal);
		if (this.state.search === search) this.#set({ search: complete });
	}

	/** Searches for departures, or for the returns of the chosen one. Also used to try again. */
	load() {
		const isDeparting = this.state.departure === undefined;
		AnalyticsHelper.addEvent(isDeparting ? 'new_departure_search' : 'new_return_search', 'Flights');
		this.#pricing.abort();
		this.#set({ error: undefined, pricesError: undefined });
		this.#rounds.start(isDeparting ? this.#departures : this.#returns);
	}

	/** Replaces this search with another one, which takes over its filters. */
	replace(search: FlightSearch, filters?: FlightFilterSet) {
		const hasNewAirports = this.state.hasNewAirports || !isSameRoute(search, this.state.search);
		this.#openNew({ ...newResults(search, { filters }), hasNewAirports });
	}

	#openNew(results: ResultsState) {
		this.store.setState(results, true);
		this.open();
	}

	/**
	 * Shows the search of a price alert or a link. If it is already shown, only its filters change.
	 */
	show(search: FlightSearch, filters?: FlightFilterSet) {
		if (!isSameSearch(search, this.state.search)) {
			return this.#openNew(newResults(search, { filters }));
		}
		if (this.state.departure) this.showDepartures();
		// The link's trip is opened as by a tap, which would close its details if they were open.
		this.#set({ selectedFlight: undefined });
		if (isEqual(filters, this.state.filters)) return;
		this.#pricing.abort();
		const changed = { ...changeFilters(this.state, filters), hasNewAirports: false };
		this.#set({ ...fitFilters(changed), hasChosenFilters: false });
	}

	chooseDeparture(departure: Trip) {
		this.#pricing.abort();
		this.#rounds.cancel();
		this.#set(chooseDeparture(this.state, departure));
		// A traveller who skips the last flight of a ticket can't use its return flight.
		if (!departure.isHiddenCity()) this.load();
	}

	showDepartures() {
		this.#set(leaveReturns(this.state));
		const { reply } = this.state;
		if (reply) this.#rounds.resume(this.#departures, reply);
		if (needsPrices(this.state)) this.#loadPrices();
	}

	/** On tablets a second tap closes the details. */
	toggleDetails(trip: Trip) {
		const flight = trip.getFlightKey();
		this.#set({ selectedFlight: flight === this.state.selectedFlight ? undefined : flight });
	}

	changeFilters(filters?: FlightFilterSet) {
		if (isEqual(filters, this.state.filters)) return;
		const keys = Object.keys(filters ?? {});
		AnalyticsHelper.addTapButtonEvent('changed_filters', 'Flights', { value: keys.join(', ') });
		this.#set(changeFilters(this.state, filters));
		this.#followFilters(keys.join() === 'sort');
	}

	resetFilters() {
		AnalyticsHelper.addTapButtonEvent('reset_filters', 'Flights');
		this.#set(clearFilters(this.state));
		this.#followFilters();
	}

	/** Cancels all requests. */
	close() {
		this.#closing.abort();
		this.#pricing.abort();
		this.#rounds.cancel();
	}

	#set(change: Partial<ResultsState>) {
		this.store.setState(change);
	}

	#departures: SearchCallbacks = {
		request: (isPoll, signal) => requestDepartures(this.state.search, signal, { isPoll }),
		onReply: (reply, isPoll) => this.#takeDepartures(reply, isPoll),
		onError: (error, isPoll) => this.#fail('FLIGHT_SEARCH', error, isPoll),
		onUnfinished: () => this.#giveUp(),
	};

	#returns: SearchCallbacks = {
		request: async (isPoll, signal) => {
			const { search, departure } = this.state;
			return departure ? requestReturns(search, departure, signal, isPoll) : {};
		},
		onReply: (reply) => {
			const flights = readFlights(reply);
			if (flights) this.#set(takeReturns(this.state, flights));
		},
		onError: (error, isPoll) => this.#fail('FLIGHT_SEARCH_LAZY', error, isPoll),
		onUnfinished: () => this.#giveUp(),
	};

	#takeDepartures(reply: SearchReply, isPoll: boolean) {
		const flights = readFlights(reply);
		if (!flights) return;
		const { state } = this;
		const { reply: before } = state;
		// Only for the first trips: later the user may have chosen other filters.
		const filters = before ? undefined : priceAlert.find(state.search)?.filters;
		const taken = takeDepartures(
			filters ? { ...state, filters, hasNewAirports: false } : state,
			flights,
		);
		if (before && isPoll && needsPrices(taken)) {
			const isKnown =
				isEqual(flights.itineraries, before.itineraries) && isEqual(taken.filters, state.filters);
			if (isKnown) return;
			this.#set(keepUntilPriced(state, taken));
			this.#loadPrices();
			return;
		}
		// Prices on their way may be for a choice that this reply has ended.
		this.#pricing.abort();
		this.#set(taken);
		this.#passiveAlert.send(this.state, false);
		if (needsPrices(this.state)) this.#loadPrices();
	}

	async #loadPrices() {
		this.#pricing.abort();
		this.#pricing = new AbortController();
		const { signal } = this.#pricing;
		const { search, filters } = this.state;
		try {
			const reply = await requestDepartures(search, signal, { filters });
			if (signal.aborted) return;
			const flights = readFlights(reply);
			this.#set({ ...takePrices(this.state, flights), pricesError: undefined });
			if (!flights) return;
			this.#passiveAlert.send(this.state, true);
			this.#rounds.pollOn(this.#departures, reply);
		} catch (error) {
			if (signal.aborted) return;
			AnalyticsHelper.handleError('RequestType.FLIGHT_SEARCH', error);
			this.#set({ ...takePrices(this.state), pricesError: asError(error) });
		}
	}

	/** Updates prices, the recent search and the price alert after the filters have changed. */
	#followFilters(isOrderOnly = false) {
		this.#pricing.abort();
		this.#rounds.renewPolls();
		this.#rememberFilters();
		const isTracked = !this.state.departure && priceAlert.isOn(this.state.search);
		if (isTracked) priceAlert.save(this.state);
		if (needsPrices(this.state)) this.#loadPrices();
		else if (!isTracked && !isOrderOnly) this.#passiveAlert.send(this.state, true);
	}

	/** Stores the filters with the recent search, which restores them when it is opened again. */
	#rememberFilters() {
		const key = RecentSuggestionsCache.cacheKey(recentFlightSearchOf(this.state.search));
		const filters = departureFilters(this.state);
		// Searches opened by a link aren't stored as recent ones.
		RecentSuggestionsCache.update(key, { filters }).catch(() => undefined);
	}

	/** Shows an error, except for a failed poll when there are trips on show already. */
	#fail(type: RequestType, error: unknown, isPoll: boolean) {
		AnalyticsHelper.handleError(`RequestType.${type}`, error);
		if (isPoll && shownTrips(this.state).length > 0) return;
		this.#set({ error: asError(error) });
	}

	/**
	 * Without any flights yet, the traveller can search again. Flights that the filters hide aren't
	 * missing: then the filters can be reset.
	 */
	#giveUp() {
		if (foundTrips(this.state).length === 0) this.#set({ error: new Error('Unfinished search') });
	}
}

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
