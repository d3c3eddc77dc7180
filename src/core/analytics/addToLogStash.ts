/*
 * Adds a dated line to the log stash of this session, but does nothing unless staging updates are
 * enabled.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { EventParameters } from './EventParameters';
import { logLine } from './logLine';
import { logStashForCurrentSession } from './logStash';

export function addToLogStash(message: string, parameters: EventParameters = {}): void {
	if (!LocalDataStorage.getStagingUpdatesEnabled(false)) return;
	// An empty object becomes undefined, so that the line shows the message alone.
	const shown = Object.keys(parameters).length > 0 ? parameters : undefined;
	logStashForCurrentSession.push(
		`[${DateFormatter.dateNowApiFormat()}] ${logLine(message, shown)}`,
	);
}
