type ErrorReporter = (context: string, error?: unknown) => void;

let reporter: ErrorReporter = (context, error) => console.warn(context, error);

/** Records a failure of background work and carries on; `context` says where it happened. */
export function reportError(context: string, error?: unknown) {
	reporter(context, error);
}

/** The analytics service stands above everything that reports, so it puts itself in here when it loads. */
export function setErrorReporter(next: ErrorReporter) {
	reporter = next;
}

/** For the last branch of a choice: a new case that nobody handles fails to compile, or loudly. */
export function exhaustiveGuard(value: never): never {
	throw new Error(
		`ERROR! Reached forbidden guard function with unexpected value: ${JSON.stringify(value)}`,
	);
}

export function warnInDevelopment(text: string): void {
	if (__DEV__) console.warn(text);
}
