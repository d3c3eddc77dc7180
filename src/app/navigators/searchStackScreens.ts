/*
 * Builds the set of search, flight, hotel and car screens that a tab's stack can spread into its
 * own screens. Hotels and cars are nested stacks with a shared header setting.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { carResultsScreens } from '@/cars/screens';
import { flightResultsScreens } from '@/flights/results/screens';
import { hotelDetailsScreens } from '@/hotels/details/screens';
import { hotelResultsScreens } from '@/hotels/results/screens';
import { searchScreens } from '@/search/screens';
import { tabStackHeader } from './stackHeaders';

const stack = { screenOptions: tabStackHeader };

const HotelsNavigator = createNativeStackNavigator({
	...stack,
	screens: { ...hotelResultsScreens, ...hotelDetailsScreens },
});

/**
 * The route that holds this stack hides its own header, otherwise two headers would be drawn above
 * each other.
 */
const CarsNavigator = createNativeStackNavigator({ ...stack, screens: carResultsScreens });

/** Each tab stack holds its own copy, so that results open above the tab the search began in. */
export const searchStackScreens = {
	...searchScreens,
	...flightResultsScreens,
	Hotels: { screen: HotelsNavigator, options: { headerShown: false } },
	Cars: { screen: CarsNavigator, options: { headerShown: false } },
};
