import isEqual from 'fast-deep-equal';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import { hasMaps } from '@/core/maps/hasMaps';
import { type HotelSearch, hotelRequestOf, renewPastStay } from '@/core/searches/HotelSearch';
import { hotelSearchOf } from '@/core/searches/HotelSearchParams';
import { modifiedFilters } from '../model/filters/filterKeys';
import type { HotelFiltersState } from '../model/filters/HotelFiltersState';
import {
	changeFilters,
	type HotelsState,
	replaceSearch,
	resetFilters,
	takeHotels,
	takeLocations,
	toggleMap,
} from '../model/HotelsState';
import type { HotelsListParams } from '../routes';
import { HotelLocationSearch } from './HotelLocationSearch';
import { createHotelsStore, type HotelsStore } from './HotelsStore';

/** Milliseconds after which a search counts as slow. */
const PATIENCE = 1500;

export const didTap = (name: string, parameters?: Record<string, string>) =>
	AnalyticsHelper.addTapButtonEvent(name, 'Hotels', parameters);

/** The search of one results screen: sends its requests and updates its store. */
export class HotelResults {
	readonly store: HotelsStore;
	/** Counts the requests, so that only the reply to the last one is used. */
	#requests = 0;
	#firstSeen: number | undefined;
	#patience: ReturnType<typeof setTimeout> | undefined;
	#locations = new HotelLocationSearch((locations) =>
		this.store.setState((state) => takeLocations(state, locations)),
	);

	constructor(route?: HotelsListParams) {
		const { showMap, ...search }: HotelsListParams = route ?? hotelSearchOf();
		this.store = createHotelsStore(renewPastStay(search), showMap && hasMaps());
	}

	get state() {
		return this.store.getState();
	}

	open() {
		const { search } = this.state;
		const { city, checkin, checkout } = search;
		AnalyticsHelper.updateHotelSearchAttributes('Hotels', city.city, checkin, checkout);
		this.#start(search);
	}

	/** Applies new params of the route, set by the header or a link. */
	follow({ showMap, ...params }: HotelsListParams) {
		if (showMap !== undefined && hasMaps()) this.#set({ showMap });
		const search = renewPastStay(params);
		const { search: before } = this.state;
		if (isEqual(hotelRequestOf(search), hotelRequestOf(before))) return;
		this.store.setState((state) => replaceSearch(state, search));
		const isForSameTrip =
			search.city.objectID === before.city.objectID &&
			search.checkin === before.checkin &&
			search.checkout === before.checkout;
		if (!isForSameTrip) this.open();
		else this.#start(search);
	}

	#start(search: HotelSearch) {
		this.#firstSeen = undefined;
		clearTimeout(this.#patience);
		this.#patience = setTimeout(() => this.#set({ isSlow: true }), PATIENCE);
		// Both replies can position the map; the first one does.
		this.#locations.findInCity(search);
		this.load();
	}

	/** Requests the hotels, also to try again after a failure. */
	async load() {
		const request = ++this.#requests;
		this.#set({ isLoading: true, error: undefined });
		const answer = await HotelsAPI.fetchResults(hotelRequestOf(this.state.search)).catch(asError);
		if (request !== this.#requests) return;
		clearTimeout(this.#patience);
		const isFailed = answer instanceof Error;
		if (isFailed) AnalyticsHelper.handleError('RequestType.HOTEL_SEARCH', answer);
		this.#set({
			...(isFailed ? { error: answer } : takeHotels(this.state, answer)),
			isLoading: false,
			isSlow: false,
		});
	}

	changeFilters(filters: HotelFiltersState) {
		didTap('changed_filters', { value: modifiedFilters(filters).join(', ') });
		this.#filter(changeFilters(filters));
	}

	/** The screen's own buttons keep the sort order, the panel with all filters resets it. */
	resetFilters({ keepsOrder }: { keepsOrder: boolean }) {
		didTap('reset_filters');
		this.#filter(resetFilters(keepsOrder ? this.state.filtersState?.sort : undefined));
	}

	#filter(change: Partial<HotelsState>) {
		this.#firstSeen = undefined;
		this.#set(change);
	}

	/** Called with the visible hotels and the list index of the first one. */
	didSee(hotels: readonly HotelResult[], place: number) {
		this.#firstSeen = hotels[0]?.id;
		const { city, ...stay } = this.state.search;
		AnalyticsHelper.addHotelsViewItemListEvent(hotels, { ...stay, cityName: city.city }, place);
	}

	/** The index at which the list reopens after the map: at its top if the filters have changed. */
	startOf(hotels: readonly HotelResult[]) {
		return Math.max(
			0,
			hotels.findIndex(({ id }) => id === this.#firstSeen),
		);
	}

	toggleMap() {
		const change = toggleMap(this.state);
		if (change.showMap === undefined) return;
		didTap(change.showMap ? 'show_map' : 'show_list');
		this.#set(change);
	}

	/** Replies to pending requests are ignored from now on. */
	close() {
		this.#requests++;
		clearTimeout(this.#patience);
		this.#locations.close();
		AnalyticsHelper.sendHotelsViewItemListEvents(true);
	}

	#set(change: Partial<HotelsState>) {
		this.store.setState(change);
	}
}

const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
