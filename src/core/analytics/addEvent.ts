/*
 * Reports a general event under the prefix "ev__"; the name itself keeps its spelling, so
 * newSearch stays newSearch.
 */
import type { EventParameters } from './EventParameters';
import { eventName } from './eventName';
import { logEvent } from './logEvent';

export function addEvent(name: string, screen?: string, parameters?: EventParameters): void {
	logEvent(eventName(`ev__${name}`, screen, parameters), parameters);
}
