type ErrorReporter = (context: string, error?: unknown) => void;

let reporter: ErrorReporter = (context, error) => console.warn(context, error);

/** Records a failure of background work and carries on; `context` says where it happened. */
export function reportError(context: string, error?: unknown) {
	reporter(context, error);
}

/** Ends as the request does. Its failure is recorded, unless somebody has cancelled it. */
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
