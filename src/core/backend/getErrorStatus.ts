import { TarvolinInternalError } from './TarvolinInternalError';

/** The HTTP status behind a failed request; undefined when no reply came. */
export const getErrorStatus = (error: unknown) =>
	error instanceof TarvolinInternalError ? error.response.status : undefined;
