import { TARVOLIN_NETWORKING_ERROR_PREFIX } from '@/core/backend/backendErrors';
import { warnInDevelopment } from '@/core/errors';
import { addEvent } from './events';
import { firebase } from './firebase';

/** Everyday errors (no connection, a cancelled request) that aren't worth a report. */
const IGNORED_ERROR_PHRASES = [
	TARVOLIN_NETWORKING_ERROR_PREFIX,
	'Timeout',
	'Network request failed',
	'Aborted',
	"sessionId is required but it doesn't exist",
	'validateAuthenticatedResponse',
	'updateAdServicesAttribution',
	'No location found',
];

/**
 * Records a failure without telling the traveller. Never throws.
 * `context` names the place: "RequestType.USER_INFO", or the class and its operation.
 */
export function handleError(context: string, error?: unknown): void {
	try {
		const reason = error === undefined || error === null ? '' : `: ${messageOf(error)}`;
		const text = withoutQueries(`${context}${reason}`);
		warnInDevelopment(text);
		if (IGNORED_ERROR_PHRASES.some((phrase) => text.includes(phrase))) return;
		const isReportable = error instanceof Error && withoutQueries(error.message) === error.message;
		firebase().crashReporter.recordError(isReportable ? error : new Error(text), text);
		addEvent('error', undefined, { value: text });
	} catch {
		// Reporting must not fail the caller.
	}
}

function messageOf(error: unknown): string {
	return String(Object(error).message || error);
}

const query = /(:\/\/[^\s?#"']*)\?[^\s"']*/g;

/**
 * Query strings hold sessions, typed addresses and booking references: keep them out of reports.
 */
function withoutQueries(text: string): string {
	return text.replace(query, '$1');
}
