/*
 * Builds the bottom tabs, each with its own stack, from the screen lists of the features. Hotel
 * and car results are stacks nested in the shared search screens, so a target names the tab, then
 * "Hotels" or "Cars", then the screen. Some stacks wrap their content in a provider, which reaches
 * only the screens of that tab.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { accountScreens, tripsScreens, tripsTabScreens } from '@/account/screens';
import { FrequentFlyerProvider } from '@/booking/ui/travelers/FrequentFlyerProvider';
import { carResultsScreens } from '@/cars/screens';
import { flightResultsScreens } from '@/flights/results/screens';
import { DashboardTarvGuesser } from '@/game/ui/banner/DashboardTarvGuesser';
import { homeScreens } from '@/home/screens';
import { GameBannerContext } from '@/home/ui/dashboard/GameSection';
import { hotelDetailsScreens } from '@/hotels/details/screens';
import { hotelResultsScreens } from '@/hotels/results/screens';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { searchScreens } from '@/search/screens';
import { Images } from '@/ui/images/Images';
import { TabPage } from '@/ui/screen/TabPage';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { tabStackHeader } from './stackHeaders';
import { TabBar, tab, tabBarOptions } from './tabBar';

const stack = { screenOptions: tabStackHeader };

/**
 * Holds both the result list and the details, so going back from a hotel returns to its list. The
 * stack around it hides its header for this route; otherwise two would show.
 */
const HotelsNavigator = createNativeStackNavigator({
	...stack,
	screens: { ...hotelResultsScreens, ...hotelDetailsScreens },
});

const CarsNavigator = createNativeStackNavigator({ ...stack, screens: carResultsScreens });

/** Each tab's stack has its own copy, so that results open above the tab where the search began. */
const searchStackScreens = {
	...searchScreens,
	...flightResultsScreens,
	Hotels: { screen: HotelsNavigator, options: { headerShown: false } },
	Cars: { screen: CarsNavigator, options: { headerShown: false } },
};

/**
 * The initial route must be named, because the shared search screens come before the dashboard in
 * the list.
 */
const FlightsNavigator = createNativeStackNavigator({
	...stack,
	initialRouteName: 'Dashboard',
	// Hands the game's banner to the home screens through a context, so they need not import it
	// from the game.
	layout: ({ children }) => (
		<GameBannerContext value={DashboardTarvGuesser}>{children}</GameBannerContext>
	),
	screens: { ...searchStackScreens, ...homeScreens, Favorites: tripsScreens.Favorites },
});
const SearchNavigator = createNativeStackNavigator({ ...stack, screens: searchStackScreens });
/**
 * The trips screens come first, so the first of them is what the tab starts with.
 */
const TripsNavigator = createNativeStackNavigator({
	...stack,
	screens: { ...tripsTabScreens, ...searchStackScreens },
});
const AccountNavigator = createNativeStackNavigator({
	...stack,
	// Wraps the whole stack, so the provider keeps its state while screens inside the tab open and
	// close.
	layout: ({ children }) => (
		<FrequentFlyerProvider isFrequentFlyerEnabled isKnownTravelerNumberEnabled>
			{children}
		</FrequentFlyerProvider>
	),
	screens: { ...accountScreens, ...searchStackScreens },
});

/**
 * Read once when the module loads, so the titles keep the language that applies at that moment.
 */
const { home, search, trips, account } = LocalizedStrings.tabbar;
const { Tabs } = TestIDGenerator;

/**
 * The route names, such as "FlightsTab", are what targets use; the visible titles come from the
 * options and can change independently.
 */
export const TabNavigator = createBottomTabNavigator({
	screenOptions: tabBarOptions,
	screenLayout: ({ children }) => <TabPage>{children}</TabPage>,
	// Wraps the navigator as a whole, tab bar included, while screenLayout above wraps the content
	// of each tab separately.
	layout: ({ children }) => <TabPage>{children}</TabPage>,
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
