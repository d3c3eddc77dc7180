import { journal } from './journal';

type AnalyticsParams = Readonly<Record<string, unknown>>;

/**
 * Standard events go by their own names ("screen_view", "login", "sign_up", "campaign_details", "purchase" …).
 * Bound to no service yet: an `analytics.native.ts` of this form binds one.
 */
export const analytics = {
	logEvent(name: string, params?: AnalyticsParams) {
		journal.write('analytics', 'logEvent', { name, params });
	},

	/** Null clears it. */
	setUserId(id: string | null) {
		journal.write('analytics', 'setUserId', { id });
	},

	/** Null clears it. */
	setUserProperty(name: string, value: string | null) {
		journal.write('analytics', 'setUserProperty', { [name]: value });
	},
};
