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
