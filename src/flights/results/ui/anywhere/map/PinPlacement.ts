import { type RefObject, useEffect, useState } from 'react';
import type { Coordinate, Destination } from '@/flights/results/model/anywhere/Destination';
import { type PinCandidate, placePins, type Size } from '@/flights/results/model/anywhere/mapPins';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';

/** Used until a pin's price has been measured. */
export const USUAL_SIZE: Size = { width: 100, height: 40 };

type Locate = (coordinate: Coordinate) => Promise<PinCandidate['point']>;

/**
 * Keeps the prices on the map from overlapping. The map reports pin positions asynchronously: all
 * changes made meanwhile are handled together in one more pass.
 */
export class PinPlacement {
	#trips: readonly Destination[] = [];
	#map: Size = { width: 0, height: 0 };
	#sizes = new Map<string, Size>();
	#priced: ReadonlySet<string> = new Set();
	#isPlacing = false;
	#isOutdated = false;
	#isClosed = false;

	constructor(
		readonly locate: Locate,
		/** Called with the cities whose price is shown. */
		readonly onPlaced: (cities: ReadonlySet<string>) => void,
	) {}

	show(trips: readonly Destination[], map: Size) {
		this.#trips = trips;
		this.#map = map;
		this.place();
	}

	setSize(city: string, { width, height }: Size) {
		const known = this.#sizes.get(city);
		if (known?.width === width && known.height === height) return;
		this.#sizes.set(city, { width, height });
		this.place();
	}

	async place() {
		this.#isOutdated = true;
		if (this.#isPlacing) return;
		this.#isPlacing = true;
		while (this.#isOutdated && !this.#isClosed) {
			this.#isOutdated = false;
			const candidates = await Promise.all(this.#trips.map((trip) => this.#candidate(trip)));
			if (this.#isClosed) return;
			this.#priced = placePins(candidates.flat(), this.#priced, this.#map);
			this.onPlaced(this.#priced);
		}
		this.#isPlacing = false;
	}

	close() {
		this.#isClosed = true;
	}

	/** Empty if the map doesn't know the position: the pin stays a dot. */
	async #candidate(trip: Destination): Promise<PinCandidate[]> {
		const size = this.#sizes.get(trip.city) ?? USUAL_SIZE;
		try {
			return [{ trip, point: await this.locate(trip.coordinate), size }];
		} catch {
			return [];
		}
	}
}

/** The cities whose price is shown; empty until the map is ready and measured. */
export function usePinPlacement(
	map: RefObject<MapSurfaceHandle | null>,
	size: Size | undefined,
	trips: readonly Destination[],
) {
	const [priced, setPriced] = useState<ReadonlySet<string>>(new Set());
	const [placement, setPlacement] = useState<PinPlacement>();

	useEffect(() => {
		const opened = new PinPlacement(async (coordinate) => {
			if (!map.current) throw new Error('The map has closed.');
			return map.current.pointForCoordinate(coordinate);
		}, setPriced);
		setPlacement(opened);
		return () => opened.close();
	}, [map]);

	useEffect(() => {
		if (size) placement?.show(trips, size);
	}, [placement, size, trips]);

	return { priced, placement };
}
