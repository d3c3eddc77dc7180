/** Compares instants, so that two airports in different zones count right. */
export function secondsBetweenTimes(from: string, to: string) {
	const seconds = (Date.parse(to) - Date.parse(from)) / 1000;
	return Number.isFinite(seconds) ? seconds : 0;
}
