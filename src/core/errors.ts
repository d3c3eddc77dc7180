type ErrorReporter = (context: string, error?: unknown) => void;

let reporter: ErrorReporter = (context, error) => console.warn(context, error);

/** Reports a failure of background work without throwing. `context` names the place. */
export function reportError(context: string, error?: unknown) {
	reporter(context, error);
}

/** Settles like the request. Reports its failure, unless the request was cancelled. */
export async function recordFailure<Reply>(
	context: string,
	request: Promise<Reply>,
): Promise<Reply> {
	try {
		return await request;
	} catch (error) {
		if (!(error instanceof Error && error.name === 'AbortError')) reportError(context, error);
		throw error;
	}
}

/** Called by the analytics module when it loads, since this module can't import it. */
export function setErrorReporter(next: ErrorReporter) {
	reporter = next;
}

/** For the last branch of a choice: an unhandled case fails to compile, or throws. */
export function exhaustiveGuard(value: never): never {
	throw new Error(
		`ERROR! Reached forbidden guard function with unexpected value: ${JSON.stringify(value)}`,
	);
}

export function warnInDevelopment(text: string): void {
	if (__DEV__) console.warn(text);
}
