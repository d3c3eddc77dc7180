/** The demo's remote settings. The built-in list of sections lacks the stories and the daily game. */
export const demoRemoteConfig = {
	isPaymentMethodsEnabled: true,
	dashboard: [
		{ name: 'banner_news' },
		{ name: 'flight_deals', props: { queryParams: { limit: '10' } } },
		{ name: 'stories' },
		{ name: 'tarvguesser' },
		{ name: 'banner_small', props: { showCashback: false } },
		{ name: 'hotel_deals', props: { queryParams: { limit: 5 } } },
		{ name: 'tracked_searches', props: { maxGroupedRows: 2 } },
		{ name: 'banner_medium' },
		{ name: 'recent_searches', props: { maxItems: 3 } },
		{ name: 'shortcuts' },
	],
};
