/*
 * Collects the modal screens of the app's features in one stack, so that a link or screen can open
 * them by name under a single route. The entries written out after the spreads borrow single
 * screens from other groups and replace any spread entry of the same name. Rewards is itself a
 * navigator, which adds one more level to its params.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { accountModalScreens, accountScreens } from '@/account/screens';
import { bookingScreens } from '@/booking/screens';
import { flightDetailsModalScreens } from '@/flights/details/screens';
import { gameModalScreens } from '@/game/screens';
import { homeModalScreens } from '@/home/screens';
import { hotelDetailsScreens, hotelModalScreens } from '@/hotels/details/screens';
import { screenLayout } from '@/navigation/screenLayout';
import { rewardsModalScreens, rewardsScreens } from '@/rewards/screens';
import { searchModalScreens } from '@/search/screens';
import { shellModalScreens } from '../screens';

/**
 * Its screens are the names that a target passes inside the params of "Rewards". The layout is
 * given here as well as to the stack around it.
 */
const RewardsTabs = createMaterialTopTabNavigator({ screenLayout, screens: rewardsScreens });

/** Small screens that open over whatever the traveller is doing; opened without a name it shows "Feedback". */
export const InnerModalNavigator = createNativeStackNavigator({
	screenLayout,
	initialRouteName: 'Feedback',
	screens: {
		...accountModalScreens,
		...searchModalScreens,
		...bookingScreens,
		...shellModalScreens,
		...rewardsModalScreens,
		...gameModalScreens,
		...flightDetailsModalScreens,
		...homeModalScreens,
		...hotelModalScreens,
		RoomDetails: hotelDetailsScreens.RoomDetails,
		Promotions: accountScreens.Promotions,
		Rewards: RewardsTabs,
	},
});
