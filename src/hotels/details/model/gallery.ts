/** Each address once; partners also send blank ones. */
export const sanitizePhotoURLs = (photos: readonly unknown[]) => [
	...new Set(photos.flatMap((photo) => (typeof photo === 'string' && photo.trim()) || [])),
];

/** Where a photo stands among those that could be had. A lost one gives way to the one before it. */
export function placeAmongLeft(place: number, photos: readonly string[], left: readonly string[]) {
	const upToIt = photos.slice(0, Math.max(0, place) + 1);
	return Math.max(0, upToIt.filter((photo) => left.includes(photo)).length - 1);
}

/** The first page of which at least half can be seen. */
export const pageInView = (offset: number, width: number) =>
	Math.max(0, Math.ceil(offset / width - 0.5));

export const photoCounter = (index: number, count: number) =>
	`${Math.min(index + 1, count)} / ${count}`;

// The rest says what fingers do to a photo. Phones ask this on the thread that draws.

export const MIN_SCALE = 1;
const MAX_SCALE = 3.5;

export function limitScale(scale: number) {
	'worklet';
	return Math.min(MAX_SCALE, Math.max(MIN_SCALE, scale));
}

/** A photo that was pinched back is never quite as small as before. */
export function isZoomed(scale: number) {
	'worklet';
	return scale > 1.01;
}

/** What a finger wants of a photo that isn't zoomed, by the points that it has moved. */
export function judgeDrag(sideways: number, down: number): 'pull' | 'other' | 'unclear' {
	'worklet';
	const drift = Math.abs(sideways);
	if (down > 14 && drift < 24) return 'pull';
	return drift > 18 ? 'other' : 'unclear';
}

/** Whether a photo that was pulled down, in points and points a second, takes the gallery with it. */
export function closesGallery(pull: number, speed: number) {
	'worklet';
	return pull > 120 || speed > 800;
}
