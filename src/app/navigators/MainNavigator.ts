import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { bookingScreens } from '@/booking/screens';
import { carBookScreens, carOverlayScreens } from '@/cars/screens';
import { flightCheckoutScreens } from '@/flights/checkout/screens';
import { flightDetailsScreens } from '@/flights/details/screens';
import { gameOverlayScreens } from '@/game/screens';
import { homeOverlayScreens, newsletterScreens } from '@/home/screens';
import { hotelBookScreens, hotelOverlayScreens } from '@/hotels/details/screens';

import { screenLayout } from '@/navigation/screenLayout';
import { rewardsModalScreens } from '@/rewards/screens';
import { PubSubModal } from '../popups/PubSubModal';
import { InnerModalNavigator } from './InnerModalNavigator';
import { TabNavigator } from './TabNavigator';

const FlightsBookNavigator = createNativeStackNavigator({
	screenLayout,
	screens: {
		...flightDetailsScreens,
		...flightCheckoutScreens,
		...bookingScreens,
		TikTokLanding: rewardsModalScreens.TikTokLanding,
	},
});
const HotelsBookNavigator = createNativeStackNavigator({ screenLayout, screens: hotelBookScreens });
const CarsBookNavigator = createNativeStackNavigator({ screenLayout, screens: carBookScreens });
const NewsletterNavigator = createNativeStackNavigator({
	screenLayout,
	screens: newsletterScreens,
});

export const MainNavigator = createNativeStackNavigator({
	screenLayout,
	screenOptions: { headerShown: false, presentation: 'modal' },
	screens: {
		Tab: TabNavigator,
		FlightsBookFlow: { screen: FlightsBookNavigator, options: { gestureEnabled: false } },
		HotelsBookFlow: HotelsBookNavigator,
		CarsBookFlow: CarsBookNavigator,
		InnerModal: { screen: InnerModalNavigator, options: { gestureEnabled: false } },
		...carOverlayScreens,
		NewsletterFlow: NewsletterNavigator,
	},
	groups: {
		// The screen below stays visible and drawn.
		overlays: {
			screenOptions: { presentation: 'transparentModal' },
			screens: {
				...gameOverlayScreens,
				...homeOverlayScreens,
				...hotelOverlayScreens,
				PubSubModal: { screen: PubSubModal, options: { animation: 'fade' } },
			},
		},
	},
});
