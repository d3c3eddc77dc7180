import { TarvolinInternalError } from './backendErrors';

/** What a request rejects with if the server answers with this status. */
export const serverFailure = (status = 500) =>
	new TarvolinInternalError({
		status,
		statusText: '',
		url: '',
		headers: { get: () => null },
		text: async () => '',
	});
