export interface SliderScale {
	min: number;
	max: number;
	step: number;
}

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Where a value lies on the track, from 0 to 1. */
export const placeOf = (value: number, { min, max }: SliderScale) =>
	within((value - min) / (max - min), 0, 1);

/** The step nearest to a place on the track. The right end is always `max`, also when no step falls there. */
export function valueAt(place: number, { min, max, step }: SliderScale) {
	if (place >= 1) return max;
	return within(min + Math.round((place * (max - min)) / step) * step, min, max);
}
