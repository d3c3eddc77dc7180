import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { getErrorStatus } from './getErrorStatus';
import { INVALID_SERVER_RESPONSES } from './INVALID_SERVER_RESPONSES';
import { TARVOLIN_NETWORKING_ERROR_PREFIX } from './TarvolinInternalError';

/** What a popup may say about a failure: the backend's own words, never those of a program. */
export function printableErrorMessage(error: unknown, fallback = ''): string {
	const text = (error instanceof Error && error.message) || fallback;
	if (INVALID_SERVER_RESPONSES.includes(text)) return LocalizedStrings.errors.offline;
	return isTechnical(error) || text.includes(TARVOLIN_NETWORKING_ERROR_PREFIX)
		? LocalizedStrings.errors.somethingWentWrong
		: text;
}

/** The server answered with a failure, or with something that can't be read or lacks a part. */
const isTechnical = (error: unknown) =>
	getErrorStatus(error) !== undefined || error instanceof SyntaxError || error instanceof TypeError;
