import { warnInDevelopment } from '@/core/errors';
import { ANALYTICS_SCREENS } from './ANALYTICS_SCREENS';
import { firebase } from './firebase';
import { addToLogStash, type EventParameters, logToCrashlytics } from './logs';

/** The screen's short name for event names, or its full name if it has none. */
function getShortName(screen = ''): string {
	return ANALYTICS_SCREENS[screen]?.shortName ?? screen;
}

/** The analytics service refuses longer names. */
const maximumLength = 40;

/** A "0" at the end tells reports that the event carries parameters. */
function eventName(
	name: string,
	screen: string | undefined,
	parameters: EventParameters = {},
): string {
	const place = screen ? `__in__${getShortName(screen)}` : '';
	const mark = Object.keys(parameters).length > 0 ? '0' : '';
	const fullName = `${name}${place}${mark}`;
	if (fullName.length > maximumLength) warnInDevelopment(`Too long event name: ${fullName}`);
	return fullName.slice(0, maximumLength);
}

/** Sends an event under its final name. Tap and custom events build theirs with `eventName`. */
function logEvent(name: string, parameters?: EventParameters): void {
	firebase().analytics.logEvent(name, parameters);
	logToCrashlytics(name, parameters);
	addToLogStash(name, parameters);
}

export function addEvent(name: string, screen?: string, parameters?: EventParameters): void {
	logEvent(eventName(`ev__${name}`, screen, parameters), parameters);
}

/** Reports a tap. `result` is "ok" or "fail" by convention. */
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

export function addShowScreenEvent(screen: string): void {
	firebase().analytics.logEvent('screen_view', {
		screen_class: screen,
		screen_name: ANALYTICS_SCREENS[screen]?.name ?? screen,
		content_group: ANALYTICS_SCREENS[screen]?.contentGroup,
	});
	addToLogStash(screen);
}

export function addScreenshotTakenEvent(routeName: string): void {
	logEvent('ev__screenshot', { route: getShortName(routeName) });
}
