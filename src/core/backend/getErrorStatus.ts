/** The HTTP status behind a failed request; undefined when no reply came. */
export function getErrorStatus(error: unknown): number | undefined {
	if (!(error instanceof Error && 'response' in error)) return undefined;
	const { response } = error;
	if (typeof response !== 'object' || response === null || !('status' in response))
		return undefined;
	return typeof response.status === 'number' ? response.status : undefined;
}
