import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { accountScreens, tripsScreens } from '@/account/screens';
import { homeScreens } from '@/home/screens';
import { searchStackScreens } from './searchStackScreens';

const FlightsNavigator = createNativeStackNavigator({
	initialRouteName: 'Dashboard',
	screens: { ...searchStackScreens, ...homeScreens, Favorites: tripsScreens.Favorites },
});
const SearchNavigator = createNativeStackNavigator({ screens: searchStackScreens });
const TripsNavigator = createNativeStackNavigator({
	screens: {
		Trips: createMaterialTopTabNavigator({
			screens: {
				Favorites: { screen: tripsScreens.Favorites.screen },
				TripsBookings: { screen: tripsScreens.TripsBookings.screen },
			},
		}),
		...searchStackScreens,
	},
});
const AccountNavigator = createNativeStackNavigator({
	screens: { ...accountScreens, ...searchStackScreens },
});

export const TabNavigator = createBottomTabNavigator({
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
