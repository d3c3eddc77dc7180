import type { EventParameters } from './EventParameters';
import { eventName } from './eventName';
import { logEvent } from './logEvent';

/** Reports a tap; `result` is how it ended, "ok" or "fail" by convention. */
export function addTapButtonEvent(
	name: string,
	screen?: string,
	parameters?: EventParameters,
	result?: string,
): void {
	const sent = result ? { ...parameters, result } : { ...parameters };
	logEvent(eventName(`tb__${toSnakeCase(name)}`, screen, sent), sent);
}

const word = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|[0-9]+/g;

function toSnakeCase(name: string): string {
	return (name.match(word) ?? []).join('_').toLowerCase();
}
