/*
 * Takes dynamic links from the simulated device: one for the launch, where an empty setting means
 * none, and later ones by signal.
 */
import type { DynamicLinks } from './contracts/Links';
import { deviceEvents } from './deviceEvents';
import { simulatedDevice } from './simulatedDevice';

export const dynamicLinks: DynamicLinks = {
	getInitialUrl: async () => simulatedDevice.get('launchDynamicLink') || null,
	onUrl: deviceEvents.dynamicLinkOpened.subscribe,
};
