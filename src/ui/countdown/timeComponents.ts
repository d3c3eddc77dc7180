const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The groups of a countdown. Without days the hours count on past 24. */
export function timeComponents(secondsLeft: number, hasDays: boolean) {
	const seconds = Math.max(0, secondsLeft);
	return {
		days: hasDays && seconds >= DAY ? twoDigits(seconds / DAY) : undefined,
		hours: twoDigits((hasDays ? seconds % DAY : seconds) / HOUR),
		minutes: twoDigits((seconds % HOUR) / MINUTE),
		seconds: twoDigits(seconds % MINUTE),
	};
}
