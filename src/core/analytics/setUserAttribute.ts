import { firebase } from './firebase';

/** A property without a value is cleared; crash reports keep the last one they were told. */
export function setUserAttribute(name: string, value: string | undefined): void {
	firebase().analytics.setUserProperty(name, value ?? null);
	if (value) firebase().crashReporter.setAttribute(name, value);
}
