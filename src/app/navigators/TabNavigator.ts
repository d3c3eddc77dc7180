/*
 * Builds the bottom tab bar with one stack for each tab. The four stacks share the search screens,
 * so results can open within the tab where a search began, and each tab keeps its own history.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { accountScreens, tripsScreens } from '@/account/screens';
import { homeScreens } from '@/home/screens';
import { screenLayout } from '@/navigation/screenLayout';
import { searchStackScreens } from './searchStackScreens';

/**
 * Needs the initial route name: the search screens are spread first, and a stack otherwise starts
 * with its first screen.
 */
const FlightsNavigator = createNativeStackNavigator({
	screenLayout,
	initialRouteName: 'Dashboard',
	screens: { ...searchStackScreens, ...homeScreens, Favorites: tripsScreens.Favorites },
});
const SearchNavigator = createNativeStackNavigator({ screenLayout, screens: searchStackScreens });
/**
 * The inner tabs take only the component of each entry, leaving behind any other settings it has
 * for use in a stack. A link to the bookings thus names TripsTab, Trips and then TripsBookings.
 */
const TripsNavigator = createNativeStackNavigator({
	screenLayout,
	screens: {
		Trips: createMaterialTopTabNavigator({
			screenLayout,
			screens: {
				Favorites: { screen: tripsScreens.Favorites.screen },
				TripsBookings: { screen: tripsScreens.TripsBookings.screen },
			},
		}),
		...searchStackScreens,
	},
});
const AccountNavigator = createNativeStackNavigator({
	screenLayout,
	screens: { ...accountScreens, ...searchStackScreens },
});

/**
 * With lazy off, the tabs render at the start instead of on their first visit.
 */
export const TabNavigator = createBottomTabNavigator({
	screenLayout,
	screenOptions: { headerShown: false, lazy: false },
	screens: {
		FlightsTab: {
			screen: FlightsNavigator,
			options: { title: 'Home', tabBarButtonTestID: 'Tabs.Home' },
		},
		SearchTab: {
			screen: SearchNavigator,
			options: { title: 'Search', tabBarButtonTestID: 'Tabs.Search' },
		},
		TripsTab: {
			screen: TripsNavigator,
			options: { title: 'Trips', tabBarButtonTestID: 'Tabs.Trips' },
		},
		AccountTab: {
			screen: AccountNavigator,
			options: { title: 'Account', tabBarButtonTestID: 'Tabs.Account' },
		},
	},
});
