/*
 * Takes the launch link from the simulated device, with null for a falsy one, and later links from
 * a device event.
 */
import { deviceEvents } from '../browser/deviceEvents';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { DynamicLinks } from '../contracts/Links';

export const dynamicLinks: DynamicLinks = {
	getInitialUrl: async () => simulatedDevice.get('launchDynamicLink') || null,
	onUrl: deviceEvents.dynamicLinkOpened.subscribe,
};
