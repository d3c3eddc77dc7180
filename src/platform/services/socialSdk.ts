import { journal } from '../journal';

type EventParams = Readonly<Record<string, string | number>>;

/**
 * The social network's app events. No service is connected yet: add a `socialSdk.native.ts` with
 * the same interface.
 */
export const socialSdk = {
	/** Null removes the address. */
	setUserData(data: { readonly email: string | null }) {
		journal.write('socialSdk', 'setUserData', data);
	},

	/** Logs a standard event by the network's name for it ("fb_mobile_add_to_cart" …). */
	logEvent(name: string, params?: EventParams) {
		journal.write('socialSdk', 'logEvent', { name, params });
	},

	logPurchase(amount: number, currency: string) {
		journal.write('socialSdk', 'logPurchase', { amount, currency });
	},

	/** Aggregated event measurement; iOS only. */
	logMeasurementEvent(name: string, value: number, currency?: string, params?: EventParams) {
		journal.write('socialSdk', 'logMeasurementEvent', { name, value, currency, params });
	},

	setDataProcessingOptions(options: readonly string[]) {
		journal.write('socialSdk', 'setDataProcessingOptions', { options });
	},

	setAdvertiserTrackingEnabled(isEnabled: boolean) {
		journal.write('socialSdk', 'setAdvertiserTrackingEnabled', { isEnabled });
	},
};
