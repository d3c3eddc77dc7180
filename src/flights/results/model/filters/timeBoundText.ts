/** The end of a duration slider: "1h 30m". */
export function timeBoundText(seconds: number) {
	if (seconds === 0) return 'None';
	const hours = Math.floor(seconds / 3600);
	const minutes = Math.floor((seconds % 3600) / 60);
	return [hours > 0 && `${hours}h`, minutes > 0 && `${minutes}m`].filter(Boolean).join(' ');
}
