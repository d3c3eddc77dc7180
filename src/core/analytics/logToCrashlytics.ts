/*
 * Formats a message through `logLine`, parameters included, and hands the text to the crash
 * reporter.
 */
import type { EventParameters } from './EventParameters';
import { firebase } from './firebase';
import { logLine } from './logLine';

export function logToCrashlytics(message: string, parameters?: EventParameters): void {
	firebase().crashReporter.log(logLine(message, parameters));
}
