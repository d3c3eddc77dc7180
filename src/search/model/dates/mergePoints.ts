/*
 * Adds points for days not yet known, and returns the known array itself when there are none, so
 * callers can detect a change by identity.
 */
import { unionBy } from '@/core/collections/unionBy';
import { type FlexChartPoint, keyDate } from './FlexChartPoint';

/** By date, one price each: what stands there already stays. */
export function mergePoints(
	known: readonly FlexChartPoint[],
	added: readonly FlexChartPoint[],
	useReturns: boolean,
): readonly FlexChartPoint[] {
	const dateOf = (point: FlexChartPoint) => keyDate(point, useReturns) ?? '';
	const merged = unionBy(known, added, dateOf);
	if (merged.length === known.length) return known;
	// ISO dates sort correctly as text.
	return merged.sort((one, other) => (dateOf(one) < dateOf(other) ? -1 : 1));
}
