/** 330 minutes read "5h30m", 45 "45m", 60 "1h" and 0 nothing. */
export function durationLabel(minutes: number) {
	const whole = Math.round(minutes);
	const hours = Math.floor(whole / 60);
	const rest = whole % 60;
	return (hours > 0 ? `${hours}h` : '') + (rest > 0 ? `${rest}m` : '');
}
