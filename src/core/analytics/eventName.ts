import { warnInDevelopment } from '@/core/errors/warnInDevelopment';
import type { EventParameters } from './EventParameters';
import { getShortName } from './getShortName';

/** The analytics service refuses longer names. */
const maximumLength = 40;

/** A "0" at the end tells reports that the event carries parameters. */
export function eventName(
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
