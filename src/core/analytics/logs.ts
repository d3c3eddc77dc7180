import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { EventParameters } from './EventParameters';
import { firebase } from './firebase';

/** What happened since the app started, for a developer to upload; only kept on staging devices. */
export const logStashForCurrentSession: string[] = [];

export function addToLogStash(message: string, parameters: EventParameters = {}): void {
	if (!LocalDataStorage.getStagingUpdatesEnabled(false)) return;
	const shown = Object.keys(parameters).length > 0 ? parameters : undefined;
	logStashForCurrentSession.push(
		`[${DateFormatter.dateNowApiFormat()}] ${logLine(message, shown)}`,
	);
}

/** What led to a crash is told with its report. */
export function logToCrashlytics(message: string, parameters?: EventParameters): void {
	firebase().crashReporter.log(logLine(message, parameters));
}

function logLine(message: string, parameters?: EventParameters): string {
	return parameters ? `${message}, params: ${JSON.stringify(parameters)}` : message;
}
