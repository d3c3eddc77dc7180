import { journal } from '../journal';

type AnalyticsParams = Readonly<Record<string, unknown>>;

/**
 * Standard events keep their names ("screen_view", "login", "sign_up", "campaign_details",
 * "purchase" …).
 * No service is connected yet: add an `analytics.native.ts` with the same interface.
 */
export const analytics = {
	logEvent(name: string, params?: AnalyticsParams) {
		journal.write('analytics', 'logEvent', { name, params });
	},

	/** Null removes it. */
	setUserId(id: string | null) {
		journal.write('analytics', 'setUserId', { id });
	},

	/** Null removes it. */
	setUserProperty(name: string, value: string | null) {
		journal.write('analytics', 'setUserProperty', { [name]: value });
	},
};
