/** One section of the home dashboard. `name` selects the component that gets `props`. */
export type DashboardSection = { name: string; props?: Record<string, unknown> };

export const DefaultDashboardSections: DashboardSection[] = [
	{ name: 'banner_news' },
	{ name: 'flight_deals', props: { queryParams: { limit: '10' } } },
	{ name: 'banner_small', props: { showCashback: false } },
	{ name: 'hotel_deals', props: { queryParams: { limit: 5 } } },
	{ name: 'tracked_searches', props: { maxGroupedRows: 2, queryParams: {} } },
	{ name: 'banner_medium' },
	{ name: 'recent_searches', props: { maxItems: 3 } },
	{ name: 'shortcuts' },
];
