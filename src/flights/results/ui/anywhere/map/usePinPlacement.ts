import { type RefObject, useEffect, useState } from 'react';
import type { Size } from '@/flights/results/model/anywhere/mapPins';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';
import type { Destination } from '../../../model/anywhere/Destination';
import { PinPlacement } from './PinPlacement';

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
