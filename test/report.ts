type Limit = { atMost: number } | { atLeast: number };

/** Prints a measurement, and makes `npm run bench` fail if it exceeds its limit. */
export function report(subject: string, measured: number, unit: string, limit: Limit) {
	const [isKept, bound] =
		'atMost' in limit
			? [measured <= limit.atMost, `at most ${limit.atMost}`]
			: [measured >= limit.atLeast, `at least ${limit.atLeast}`];
	if (!isKept) process.exitCode = 1;
	const figure = Number(measured.toFixed(1));
	console.log(`${isKept ? '✓' : '✗'} ${subject}: ${figure} ${unit} (${bound})`);
}
