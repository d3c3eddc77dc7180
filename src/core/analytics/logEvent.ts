import type { EventParameters } from './EventParameters';
import { firebase } from './firebase';
import { addToLogStash, logToCrashlytics } from './logs';

/** Sends an event under its final name; taps and custom events build theirs first. */
export function logEvent(name: string, parameters?: EventParameters): void {
	firebase().analytics.logEvent(name, parameters);
	logToCrashlytics(name, parameters);
	addToLogStash(name, parameters);
}
