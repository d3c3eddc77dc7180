/** For the last branch of a choice: a new case that nobody handles fails to compile, or loudly. */
export function exhaustiveGuard(value: never): never {
	throw new Error(
		`ERROR! Reached forbidden guard function with unexpected value: ${JSON.stringify(value)}`,
	);
}
