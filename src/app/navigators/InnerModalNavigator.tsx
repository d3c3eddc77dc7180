/*
 * Builds the stack of modal screens from the features' screen lists, with a common header, status
 * bar handling and safe area. Entries after the spreads win over those of the same name, which is
 * how the map gets replaced on some devices.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { accountModalScreens, accountScreens } from '@/account/screens';
import { bookingScreens } from '@/booking/screens';
import { avoidGMS } from '@/core/device/avoidGMS';
import { flightDetailsModalScreens } from '@/flights/details/screens';
import { gameModalScreens } from '@/game/screens';
import { homeModalScreens } from '@/home/screens';
import { hotelDetailsScreens, hotelModalScreens } from '@/hotels/details/screens';
import { rewardsModalScreens } from '@/rewards/screens';
import { searchModalScreens } from '@/search/screens';
import { shellModalScreens } from '../screens';
import { hasSeparateStatusBar, statusBarListeners, statusBarOptions } from './innerModalStatusBar';
import { flowHeader } from './stackHeaders';

/**
 * Keeps the "Map" route registered where the real map can't run, so navigating to it finds a route
 * and shows an empty screen.
 */
const NoMap = () => null;

/** Small screens that can open above any other. The default one is "Feedback". */
export const InnerModalNavigator = createNativeStackNavigator({
	initialRouteName: 'Feedback',
	// Pads the top only if the status bar is separate; an empty list of edges adds no padding.
	layout: ({ children }) => (
		<SafeAreaView edges={hasSeparateStatusBar ? ['top'] : []} style={styles.fill}>
			{children}
		</SafeAreaView>
	),
	// The presentation comes last, so neither the header nor the status bar options can change it.
	screenOptions: (screen) => ({
		...flowHeader(screen),
		...statusBarOptions(screen),
		presentation: 'modal',
	}),
	screenListeners: statusBarListeners,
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
		// The map needs Google Play services.
		Map: avoidGMS() ? { screen: NoMap } : hotelModalScreens.Map,
		RoomDetails: hotelDetailsScreens.RoomDetails,
		Promotions: accountScreens.Promotions,
	},
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
