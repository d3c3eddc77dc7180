/** Compares versions such as "3.14.0" number by number. Missing numbers count as 0. */
export function isNewerVersion(candidate: string, installed: string): boolean {
	const numbers = (version: string) =>
		version.split('.').map((part) => Number.parseInt(part, 10) || 0);
	const there = numbers(candidate);
	const here = numbers(installed);
	for (let index = 0; index < Math.max(there.length, here.length); index++) {
		const difference = (there[index] ?? 0) - (here[index] ?? 0);
		if (difference !== 0) return difference > 0;
	}
	return false;
}
