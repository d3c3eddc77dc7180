import { type RefObject, useEffect, useState } from 'react';
import type { Coordinate, Destination } from '@/flights/results/model/anywhere/Destination';
import { type PinCandidate, placePins, type Size } from '@/flights/results/model/anywhere/mapPins';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';

/** For a price that was never drawn. */
export const USUAL_SIZE: Size = { width: 100, height: 40 };

type Locate = (coordinate: Coordinate) => Promise<PinCandidate['point']>;

/**
 * Keeps the prices on the map apart. The map takes a while to say where its pins lie: what changes
 * meanwhile makes for one more pass, however often it changes.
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
		/** Gets the cities whose prices fit. */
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

	/** None where the map doesn't know its place: it stays a dot. */
	async #candidate(trip: Destination): Promise<PinCandidate[]> {
		const size = this.#sizes.get(trip.city) ?? USUAL_SIZE;
		try {
			return [{ trip, point: await this.locate(trip.coordinate), size }];
		} catch {
			return [];
		}
	}
}

/** The cities whose price fits on the map; nothing is placed before the map is ready and has its size. */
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
