import { durationLabel } from './durationLabel';
import { getDurationFromDates } from './getDurationFromDates';

/** The time between two moments of a journey, as "1h30m". */
export const getDurationLabel = (from: string, to: string) =>
	durationLabel(getDurationFromDates(from, to));
