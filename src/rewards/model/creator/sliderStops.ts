/** Points across the thumb. A drag takes hold of it within this distance from its left edge. */
export const THUMB_IMAGE_WIDTH = 24;

/** The slider's own measures: its width in points and how many stops it has. */
export interface Stops {
	width: number;
	count: number;
}

function distanceBetween({ width, count }: Stops): number {
	'worklet';
	return count > 1 ? Math.max(0, width - THUMB_IMAGE_WIDTH) / (count - 1) : 0;
}

/** Where the thumb's left edge stands at a stop. One beyond the last counts as the last. */
export function placeOfStop(index: number, stops: Stops): number {
	'worklet';
	return Math.max(0, Math.min(index, stops.count - 1)) * distanceBetween(stops);
}

/** The stop at which the middle of the thumb is nearest to a touch; halfway between two it is the lower one. */
export function stopAt(x: number, stops: Stops): number {
	'worklet';
	const distance = distanceBetween(stops);
	if (distance === 0) return 0;
	const stop = Math.ceil((x - THUMB_IMAGE_WIDTH / 2) / distance - 0.5);
	return Math.max(0, Math.min(stop, stops.count - 1));
}
