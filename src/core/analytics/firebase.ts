import { avoidGMS } from '@/core/device/avoidGMS';
import { analytics } from '@/platform/services/analytics';
import { crashReporter } from '@/platform/services/crashReporter';
import { realtimeLog } from '@/platform/services/realtimeLog';

const services = { analytics, crashReporter, realtimeLog };

const silentServices: typeof services = {
	analytics: { logEvent() {}, setUserId() {}, setUserProperty() {} },
	crashReporter: { log() {}, recordError() {}, setUserId() {}, setAttribute() {} },
	realtimeLog: { push: async () => {} },
};

/**
 * The analytics services. On a device without Google services each call succeeds and does nothing.
 */
export function firebase(): typeof services {
	return avoidGMS() ? silentServices : services;
}
