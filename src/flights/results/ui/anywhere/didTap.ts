/*
 * Records taps as analytics events under the screen name WildcardFlights.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';

export const didTap = (name: string, params?: { value: string }) =>
	AnalyticsHelper.addTapButtonEvent(name, 'WildcardFlights', params);
