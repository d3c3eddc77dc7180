import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { systemAlert } from '@/platform/screen/systemAlert';
import { firebase } from './firebase';

/** Parameters of one analytics event. Absent values aren't sent. */
export type EventParameters = Record<string, unknown>;

/** Log since the app started, which developers can upload. Only kept on staging devices. */
export const logStashForCurrentSession: string[] = [];

export function addToLogStash(message: string, parameters: EventParameters = {}): void {
	if (!LocalDataStorage.getStagingUpdatesEnabled(false)) return;
	const shown = Object.keys(parameters).length > 0 ? parameters : undefined;
	logStashForCurrentSession.push(
		`[${DateFormatter.dateNowApiFormat()}] ${logLine(message, shown)}`,
	);
}

/** Adds a line to the log that crash reports carry. */
export function logToCrashlytics(message: string, parameters?: EventParameters): void {
	firebase().crashReporter.log(logLine(message, parameters));
}

function logLine(message: string, parameters?: EventParameters): string {
	return parameters ? `${message}, params: ${JSON.stringify(parameters)}` : message;
}

/** Uploads the log and shows the id under which developers find it. */
export async function sendLogsToFirebase(): Promise<void> {
	const lines = [...logStashForCurrentSession];
	const session = randomSessionId();
	try {
		await firebase().realtimeLog.push('/logs', {
			session,
			date: DateFormatter.dateNowApiFormat(),
			value: lines,
		});
		// Keep the lines that were added during the upload.
		logStashForCurrentSession.splice(0, lines.length);
		systemAlert(`Logs saved to db, ID: ${session}.`);
	} catch (error) {
		console.warn(error);
	}
}

function randomSessionId(): string {
	return Math.floor(Math.random() * 16 ** 7)
		.toString(16)
		.padStart(7, '0');
}
