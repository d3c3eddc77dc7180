/**
 * Holds the English titles of the tabs, one key per tab.
 */
export const tabbar = {
	tab_bar_home_title: 'Home',
	tab_bar_search_title: 'Search',
	tab_bar_trips_title: 'Trips',
	tab_bar_account_title: 'Account',
	tab_bar_flights_title: 'Flights',
	tab_bar_hotels_title: 'Hotels',
} as const;
