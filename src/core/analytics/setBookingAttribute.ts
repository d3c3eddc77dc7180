import { setUserAttribute } from './setUserAttribute';

/** A token opens its booking to whoever holds it: its end is enough to find the reports of a checkout. */
export function setBookingAttribute(name: string, token: string): void {
	setUserAttribute(name, token.slice(-4));
}
