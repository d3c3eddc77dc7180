import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** What a search of the whole world fails with when it brings nothing. */
export const NOTHING_FOUND = 'No wildcard trips found';

/** What the user reads in place of destinations. Only a search that didn't go through is worth another try. */
export function emptyReason(error: Error | null) {
	const { errors, flights } = LocalizedStrings;
	return error && error.message !== NOTHING_FOUND
		? { message: errors.somethingWentWrong, canRetry: true }
		: { message: flights.noResults, canRetry: false };
}
