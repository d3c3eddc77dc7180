/** Compares instants, so that two airports in different zones count right. */
export function secondsBetweenTimes(from: string, to: string) {
	const seconds = (Date.parse(to) - Date.parse(from)) / 1000;
	return Number.isFinite(seconds) ? seconds : 0;
}

/** Minutes between two moments of a journey. */
export const getDurationFromDates = (from: string, to: string) =>
	secondsBetweenTimes(from, to) / 60;

/** 330 minutes read "5h30m", 45 "45m", 60 "1h" and 0 nothing. */
export function durationLabel(minutes: number) {
	const whole = Math.round(minutes);
	const hours = Math.floor(whole / 60);
	const rest = whole % 60;
	return (hours > 0 ? `${hours}h` : '') + (rest > 0 ? `${rest}m` : '');
}

/** The time between two moments of a journey, as "1h30m". */
export const getDurationLabel = (from: string, to: string) =>
	durationLabel(getDurationFromDates(from, to));
