/*
 * Joins a message and its parameters into one text; `{}` still adds "params: {}".
 */
import type { EventParameters } from './EventParameters';

export function logLine(message: string, parameters?: EventParameters): string {
	return parameters ? `${message}, params: ${JSON.stringify(parameters)}` : message;
}
