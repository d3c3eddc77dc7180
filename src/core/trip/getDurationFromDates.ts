import { secondsBetweenTimes } from './secondsBetweenTimes';

/** Minutes between two moments of a journey. */
export const getDurationFromDates = (from: string, to: string) =>
	secondsBetweenTimes(from, to) / 60;
