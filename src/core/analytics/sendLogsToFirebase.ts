import { DateFormatter } from '@/core/dates/DateFormatter';
import { systemAlert } from '@/platform/systemAlert';
import { firebase } from './firebase';
import { logStashForCurrentSession } from './logs';

/** Uploads the log stash and shows the id under which the developer finds it. */
export async function sendLogsToFirebase(): Promise<void> {
	const lines = [...logStashForCurrentSession];
	const session = randomSessionId();
	try {
		await firebase().realtimeLog.push('/logs', {
			session,
			date: DateFormatter.dateNowApiFormat(),
			value: lines,
		});
		// Lines added during the upload stay for the next one.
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
