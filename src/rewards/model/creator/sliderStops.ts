/** Width of the thumb in points. Drags that start this close to its left edge move it. */
export const THUMB_IMAGE_WIDTH = 24;

/** Width of the slider in points, and number of stops. */
export interface Stops {
	width: number;
	count: number;
}

function distanceBetween({ width, count }: Stops): number {
	'worklet';
	return count > 1 ? Math.max(0, width - THUMB_IMAGE_WIDTH) / (count - 1) : 0;
}

/** The thumb's left edge at a stop. Higher indexes count as the last stop. */
export function placeOfStop(index: number, stops: Stops): number {
	'worklet';
	return Math.max(0, Math.min(index, stops.count - 1)) * distanceBetween(stops);
}

/** The stop nearest to a touch; halfway between two, the lower one. */
export function stopAt(x: number, stops: Stops): number {
	'worklet';
	const distance = distanceBetween(stops);
	if (distance === 0) return 0;
	const stop = Math.ceil((x - THUMB_IMAGE_WIDTH / 2) / distance - 0.5);
	return Math.max(0, Math.min(stop, stops.count - 1));
}
