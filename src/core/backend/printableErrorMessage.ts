import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TARVOLIN_NETWORKING_ERROR_PREFIX } from './TarvolinInternalError';

/** What a popup may say about a failure. */
export function printableErrorMessage(error: unknown, fallback = ''): string {
	const text = (error instanceof Error && error.message) || fallback;
	return text.includes(TARVOLIN_NETWORKING_ERROR_PREFIX)
		? LocalizedStrings.errors.somethingWentWrong
		: text;
}
