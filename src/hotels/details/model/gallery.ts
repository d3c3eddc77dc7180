/** Removes duplicates and the blank URLs that partners send. */
export const sanitizePhotoURLs = (photos: readonly unknown[]) => [
	...new Set(photos.flatMap((photo) => (typeof photo === 'string' && photo.trim()) || [])),
];

/**
 * Index of a photo among those that could be loaded. A photo that failed is replaced by the one
 * before it.
 */
export function placeAmongLeft(place: number, photos: readonly string[], left: readonly string[]) {
	const upToIt = photos.slice(0, Math.max(0, place) + 1);
	return Math.max(0, upToIt.filter((photo) => left.includes(photo)).length - 1);
}

/** Index of the first page that is at least half visible. */
export const pageInView = (offset: number, width: number) =>
	Math.max(0, Math.ceil(offset / width - 0.5));

export const photoCounter = (index: number, count: number) =>
	`${Math.min(index + 1, count)} / ${count}`;

// The functions below interpret gestures. On phones they run on the UI thread.

export const MIN_SCALE = 1;
const MAX_SCALE = 3.5;

export function limitScale(scale: number) {
	'worklet';
	return Math.min(MAX_SCALE, Math.max(MIN_SCALE, scale));
}

/** Has a tolerance, because pinching back rarely ends at exactly 1. */
export function isZoomed(scale: number) {
	'worklet';
	return scale > 1.01;
}

/** Tells pulling down from other drags on a photo that isn't zoomed. Distances in points. */
export function judgeDrag(sideways: number, down: number): 'pull' | 'other' | 'unclear' {
	'worklet';
	const drift = Math.abs(sideways);
	if (down > 14 && drift < 24) return 'pull';
	return drift > 18 ? 'other' : 'unclear';
}

/** Whether pulling a photo down closes the gallery; in points and points per second. */
export function closesGallery(pull: number, speed: number) {
	'worklet';
	return pull > 120 || speed > 800;
}
