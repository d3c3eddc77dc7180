/*
 * Holds the state of the three search forms in one store and keeps them in step. A choice is
 * applied at once, then look-ups ask the backend for the matching place in the other forms: a
 * flight's destination leads to a hotel city and a car pick-up, and either of those leads back to
 * a flight destination. Replies are merged into the form as it is when they arrive. Before a
 * choice is applied, look-ups that could overwrite it are cancelled.
 */
import { createStore } from 'zustand/vanilla';
import { Config } from '@/core/config/Config';
import type { AirportInfo } from '@/core/location/LocationValue';
import { type CarPlace, IsHotelSuggestion } from '@/core/places/CarPlace';
import { type FlightSuggestion, suggestionSubtitleSeparator } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { isInOneCity, isInRegionOf } from '@/core/places/pickedPlaces';
import {
	getSuggestionDetails,
	requestAutosuggest,
	requestCarHints,
	requestCarPlaces,
	requestFlightHints,
	requestHotelHints,
} from '@/core/places/placeHints';
import { type FlightSearchDraft, flipPlaces } from '@/core/searches/FlightSearch';
import type { HotelSearchDraft } from '@/core/searches/HotelSearch';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import {
	changeCarsSource,
	changeDates,
	changeDestination,
	changeHotelCity,
	changeSource,
	fillCarsSource,
	type SearchForm,
	takeLocation,
} from '../../model/form/SearchForm';
import { datesOfTrip, renewPastDates } from '../../model/form/searchDates';
import {
	initialRecentDepartureSuggestion,
	routePlaces,
	startingForm,
} from '../../model/form/startingForm';
import type { PickedDates, SearchRouteParams } from '../../routes';
import { NewestOnly } from './NewestOnly';

/**
 * The flight, hotel and car forms of one search screen. They describe the same trip: a place or
 * date chosen in one form is copied to the others.
 */
export class SearchForms {
	readonly store;
	/**
	 * Each kind is cancelled on its own. "car" serves both the suggested pick-up and the one that
	 * follows the flight, so whichever starts later replaces the other.
	 */
	#lookUps = new NewestOnly<'flight' | 'hotel' | 'car' | 'location'>();
	/**
	 * The places of the last route seen, which `followRoute` compares with the next.
	 */
	#routePlaces;
	/**
	 * Set by `change` and never cleared. Places from the route and replies copied between forms go
	 * through `change` too, so they also count as use.
	 */
	#isUsed = false;

	constructor(params?: SearchRouteParams) {
		this.store = createStore(() => startingForm(params));
		this.#routePlaces = routePlaces(params);
	}

	get form() {
		return this.store.getState();
	}

	/** For changes made by the user; all others use `#set`. */
	change(changes: Partial<SearchForm>) {
		this.#isUsed = true;
		this.#set(changes);
	}

	/**
	 * The store merges the top level only: a caller that changes one field of `flight` or `hotel`
	 * must pass the whole draft, as `changeFlight` and `changeHotel` do.
	 */
	#set(changes: Partial<SearchForm>) {
		this.store.setState(changes);
	}

	/** A feature switched on or off by the server doesn't change a form that is already in use. */
	followFeatures() {
		if (this.#isUsed) return;
		this.#set({ hasMilesSite: Config.getBooleanValue('isAirlineMilesRedirectEnabled') });
	}

	changeFlight(changes: Partial<FlightSearchDraft>) {
		this.change({ flight: { ...this.form.flight, ...changes } });
	}

	changeHotel(changes: Partial<HotelSearchDraft>) {
		this.change({ hotel: { ...this.form.hotel, ...changes } });
	}

	/**
	 * Applies only places that are new in the route: the user may have changed the earlier ones
	 * since.
	 */
	followRoute(params?: SearchRouteParams) {
		// Remembered even when nothing is applied, so a repeated route has no effect. From JFK–LAX
		// to JFK–ORD, only ORD is applied.
		const before = this.#routePlaces;
		this.#routePlaces = routePlaces(params);
		const { source, destination } = this.#routePlaces;
		if (source && source._slug !== before.source?._slug) this.changeFlightSource(source);
		if (destination && destination._slug !== before.destination?._slug) {
			// Unlike `changeFlightDestination`, this starts no look-ups: the hotel and car stay as
			// they are.
			this.changeFlight(changeDestination(this.form.flight, destination));
		}
	}

	changeFlightSource(place: FlightSuggestion) {
		this.changeFlight(changeSource(this.form.flight, place));
	}

	changeFlightDestination(place: FlightSuggestion) {
		// A look-up started by an earlier hotel or car choice would otherwise replace the place
		// chosen now.
		this.#lookUps.cancel('flight');
		this.changeFlight(changeDestination(this.form.flight, place));
		LocalDataStorage.setSuggestionFlightsToAirportNew(place);
		// Countries and continents can't be searched for hotels.
		const isCity =
			place.subtitle.includes(suggestionSubtitleSeparator) || place.image?.includes('plane');
		if (isCity) this.#followFlight(place.subtitle);
	}

	flipAirports() {
		this.#lookUps.cancel('flight');
		this.changeFlight(flipPlaces(this.form.flight));
		// Read after the flip, so this is the former departure. Without one, no look-up starts.
		this.#followFlight(this.form.flight.dstSuggestion?.title);
	}

	changeHotelCity(city: HotelSuggestion) {
		// Replies still due for an earlier flight destination would overwrite this city, or the
		// pick-up that goes with it.
		this.#lookUps.cancel('hotel', 'car');
		this.change(changeHotelCity(this.form, city));
		this.#findFlightDestination(city);
	}

	changeCarsSource(place: CarPlace) {
		this.#lookUps.cancel('hotel', 'car');
		this.change(changeCarsSource(this.form, place));
		this.#findFlightDestination(place);
	}

	changeDates({ fromDate, toDate }: PickedDates) {
		LocalDataStorage.setMostRecentFlightSearchDates(fromDate, toDate);
		this.change(changeDates(this.form, datesOfTrip({ fromDate, toDate })));
	}

	renewPastDates() {
		// Goes through `#set`, so that renewing dates doesn't stop `followFeatures`.
		this.#set(renewPastDates(this.form));
	}

	/** Suggests a car pick-up near a known place until the user chooses one. */
	fillCarsSource(near: NonNullable<SearchForm['carPickup']> | HotelSuggestion) {
		this.#lookUps.find(
			'car',
			(signal) => findPickup(near, signal),
			(place) => this.#set(fillCarsSource(this.form, place)),
		);
	}

	takeLocation(airport: AirportInfo) {
		const { src, name, city } = airport;
		if (!initialRecentDepartureSuggestion()) {
			const place = { ...mapAirportCodeToSuggestion(src, city), title: name };
			LocalDataStorage.setSuggestionFlightsFromAirportNew(place);
		}
		// `null` means "no details" and still reaches `takeLocation`, whereas `NewestOnly` drops
		// `undefined`. That is why a failed request is turned into `null`: the airport is passed
		// on even then.
		this.#lookUps.find(
			'location',
			async (signal) =>
				this.form.flight.srcSuggestion ? null : getSuggestionDetails(src, signal).catch(() => null),
			(details) => this.#set(takeLocation(this.form, airport, details)),
		);
	}

	/** Ignores the replies of all running look-ups. */
	close() {
		this.#lookUps.cancelAll();
	}

	/**
	 * The two look-ups are independent, so one may fail without the other. An empty list gives
	 * `undefined`, which leaves the form unchanged. The replies don't go through `changeHotelCity`
	 * or `changeCarsSource`, which would look up a flight destination again and send the forms
	 * round in a circle.
	 */
	#followFlight(text = '') {
		if (!text) return;
		this.#lookUps.find(
			'hotel',
			async (signal) => (await requestHotelHints(text, signal, 1))[0],
			(city) => this.changeHotel({ city }),
		);
		this.#lookUps.find(
			'car',
			async (signal) => (await requestCarPlaces(text, signal))[0],
			(carsSource) => this.change({ carsSource }),
		);
	}

	#findFlightDestination(place: CarPlace) {
		const isCity = IsHotelSuggestion(place);
		const text = isCity ? place.city : place.title;
		if (!text) return;
		this.#lookUps.find(
			'flight',
			async (signal) => {
				const hints = await requestFlightHints(text, signal);
				// A city accepts only a hint in its own region, so a hotel in Portland, Maine,
				// skips an airport in Oregon. Any other place takes the first hint.
				return hints.find((hint) => !isCity || isInRegionOf(place, hint));
			},
			(dstSuggestion) => {
				const { srcSuggestion } = this.form.flight;
				// A hotel in the city of departure isn't the flight's destination.
				if (srcSuggestion && isInOneCity(srcSuggestion, dstSuggestion)) return;
				// Calling `changeFlightDestination` here would look up a hotel and car again and
				// could replace the one the user has just chosen.
				this.changeFlight({ dstSuggestion });
				LocalDataStorage.setSuggestionFlightsToAirportNew(dstSuggestion);
			},
		);
	}
}

async function findPickup(
	near: Parameters<SearchForms['fillCarsSource']>[0],
	signal: AbortSignal,
): Promise<CarPlace | undefined> {
	// Several cities can share a name, so the id decides; if none has it, nothing is suggested.
	// Other places fall back to the first hint.
	if ('objectID' in near) {
		const cities = await requestAutosuggest(near.city, signal);
		return cities.find(({ objectID }) => objectID === near.objectID);
	}
	const places = await requestCarHints(near._slug, signal);
	return places.find(({ _slug }) => _slug === near._slug) ?? places[0];
}
