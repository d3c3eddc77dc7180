import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { pause } from '@/core/delay';
import { type BBox, type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import { type HotelSearch, hotelRequestOf, stayRequestOf } from '@/core/searches/HotelSearch';
import { DataStorage } from '@/core/storage/DataStorage';
import {
	type HotelLocationItem,
	type HotelLocations,
	locationItemOf,
	readLocationItem,
} from '../model/HotelMapObject';
import { hotelLocationsCache } from './hotelLocationsCache';

type Reply = { items?: HotelLocationItem[]; incomplete?: boolean };

/** Milliseconds between an incomplete reply and the next request. */
const PAUSES = [900, 2000, 3000, 4000, 5000, 5000, 5000];
const LONGEST_SERIES = 30_000;

/** Finds hotels for the map. A new search cancels the previous one. */
export class HotelLocationSearch {
	#cancellation = new AbortController();

	constructor(private readonly take: (locations: HotelLocations) => void) {}

	cancel() {
		this.#cancellation.abort();
		this.#cancellation = new AbortController();
	}

	/** Call this when the screen closes. */
	close() {
		this.cancel();
		DataStorage.pruneExpiredHotels();
	}

	/** Sends one request, which is enough to learn where the city's hotels are. */
	findInCity(search: HotelSearch) {
		this.cancel();
		return this.#run(search, hotelRequestOf(search), [], this.#cancellation.signal);
	}

	/** Starts with cached hotels, then polls until the backend's reply is complete. */
	async findInArea(search: HotelSearch, area: MapArea) {
		this.cancel();
		const { signal } = this.#cancellation;
		const box = MapHelpers.calculateBBox(area);
		// Let the caller finish its own state changes first.
		await Promise.resolve();
		if (signal.aborted) return;
		const known = hotelLocationsCache.within(search, box);
		if (known.length > 0) this.take({ items: known.map(readLocationItem), incomplete: false });
		await this.#run(search, { region: textOf(box), ...stayRequestOf(search) }, PAUSES, signal);
	}

	async #run(
		search: HotelSearch,
		request: FormRecord,
		pauses: readonly number[],
		signal: AbortSignal,
	) {
		const startedAt = Date.now();
		try {
			for (const milliseconds of [...pauses, undefined]) {
				const reply = await Router.requestJSON<Reply>('HOTEL_LOCATION_SEARCH', request, signal);
				if (signal.aborted) return;
				const items = Object.values(reply.items ?? []).flatMap(
					(item) => locationItemOf(item) ?? [],
				);
				const incomplete = reply.incomplete === true;
				hotelLocationsCache.add(search, items);
				this.take({ items: items.map(readLocationItem), incomplete });
				if (!incomplete || milliseconds === undefined) return;
				await pause(milliseconds, signal);
				if (Date.now() - startedAt >= LONGEST_SERIES) return;
			}
		} catch (error) {
			if (!signal.aborted) {
				AnalyticsHelper.handleError('RequestType.HOTEL_LOCATION_SEARCH', error);
			}
		}
	}
}

/** The backend accepts an area only in exactly this format, including the spaces. */
const textOf = ([west, south, east, north]: BBox) =>
	`{"max_lat": ${north}, "min_lat": ${south}, "max_lng": ${east}, "min_lng": ${west}}`;
