import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';

type SearchKind = 'flight' | 'flight_with_miles' | 'hotel' | 'car';

/** Reports a tap on the search screen. */
export const didTap = (name: string, type?: SearchKind) =>
	AnalyticsHelper.addTapButtonEvent(name, 'Search', type && { type });
