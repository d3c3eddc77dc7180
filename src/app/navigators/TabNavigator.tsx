import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { accountScreens, tripsScreens, tripsTabScreens } from '@/account/screens';
import { homeScreens } from '@/home/screens';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { searchStackScreens } from './searchStackScreens';
import { tabStackHeader } from './stackHeaders';
import { TabBar } from './tabs/TabBar';
import { tab, tabBarOptions } from './tabs/tabBarOptions';

const stack = { screenOptions: tabStackHeader };

const FlightsNavigator = createNativeStackNavigator({
	...stack,
	initialRouteName: 'Dashboard',
	screens: { ...searchStackScreens, ...homeScreens, Favorites: tripsScreens.Favorites },
});
const SearchNavigator = createNativeStackNavigator({ ...stack, screens: searchStackScreens });
const TripsNavigator = createNativeStackNavigator({
	...stack,
	screens: { ...tripsTabScreens, ...searchStackScreens },
});
const AccountNavigator = createNativeStackNavigator({
	...stack,
	screens: { ...accountScreens, ...searchStackScreens },
});

const { home, search, trips, account } = LocalizedStrings.tabbar;
const { Tabs } = TestIDGenerator;

export const TabNavigator = createBottomTabNavigator({
	screenOptions: tabBarOptions,
	tabBar: (bar) => <TabBar {...bar} />,
	screens: {
		FlightsTab: {
			screen: FlightsNavigator,
			options: tab(home, Images.tabbar.home, Tabs.Home),
		},
		SearchTab: {
			screen: SearchNavigator,
			options: tab(search, Images.tabbar.search, Tabs.Search),
		},
		TripsTab: {
			screen: TripsNavigator,
			options: tab(trips, Images.tabbar.trips, Tabs.Trips, 'heart'),
		},
		AccountTab: {
			screen: AccountNavigator,
			options: tab(account, Images.tabbar.account, Tabs.Account),
		},
	},
});
