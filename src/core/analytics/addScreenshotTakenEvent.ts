/*
 * Reports a screenshot under one fixed event name, with the route as a parameter.
 */
import { getShortName } from './getShortName';
import { logEvent } from './logEvent';

export function addScreenshotTakenEvent(routeName: string): void {
	logEvent('ev__screenshot', { route: getShortName(routeName) });
}
