/*
 * Defines the root stack of the app: onboarding, or else the tabs with the booking flows, modals
 * and overlays above them. Which groups exist depends on the opening state, so finishing
 * onboarding swaps the screens without a navigate call. The flows are stacks of their own, opened
 * by the route name of the flow with the inner screen in the params.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { bookingScreens } from '@/booking/screens';
import { carBookScreens, carOverlayScreens } from '@/cars/screens';
import { flightCheckoutScreens } from '@/flights/checkout/screens';
import { flightDetailsScreens } from '@/flights/details/screens';
import { gameOverlayScreens } from '@/game/screens';
import { homeOverlayScreens, newsletterScreens } from '@/home/screens';
import { hotelBookScreens, hotelOverlayScreens } from '@/hotels/details/screens';
import { rewardsModalScreens } from '@/rewards/screens';
import { holdBesidePopup } from '../popups/besidePopup';
import { PubSubModal } from '../popups/PubSubModal';
import { onboardingScreens } from '../screens';
import { useOpening } from '../start/useOpening';
import { InnerModalNavigator } from './InnerModalNavigator';
import { sheetInsets } from './sheetInsets';
import { flowHeader } from './stackHeaders';
import { TabNavigator } from './TabNavigator';

const flow = { screenOptions: flowHeader };

/**
 * TikTokLanding is borrowed from the rewards modals, so it can open inside this flow, above the
 * booking screens.
 */
const FlightsBookNavigator = createNativeStackNavigator({
	...flow,
	screens: {
		...flightDetailsScreens,
		...flightCheckoutScreens,
		...bookingScreens,
		TikTokLanding: rewardsModalScreens.TikTokLanding,
	},
});
const HotelsBookNavigator = createNativeStackNavigator({ ...flow, screens: hotelBookScreens });
/**
 * Links open "CarsBook" and "CarsBookConfirmation" in this stack, so renaming those screens breaks
 * the links.
 */
const CarsBookNavigator = createNativeStackNavigator({ ...flow, screens: carBookScreens });
const NewsletterNavigator = createNativeStackNavigator({ ...flow, screens: newsletterScreens });

/**
 * Only true counts: while the value is anything else, such as not set yet, the app's own screens
 * are registered.
 */
const useIsOnboarding = () => useOpening(({ isOnboarding }) => isOnboarding === true);
/**
 * The exact opposite of the hook above, so the onboarding and app groups never exist together, and
 * one of them always does.
 */
const useIsPastOnboarding = () => !useIsOnboarding();

/**
 * Hides its own header, since the flows bring theirs. The groups order the code and share options;
 * all screens in them belong to one stack, so route names must be unique across the groups.
 */
export const MainNavigator = createNativeStackNavigator({
	UNSTABLE_router: holdBesidePopup,
	screenOptions: { headerShown: false },
	groups: {
		onboarding: { if: useIsOnboarding, screens: onboardingScreens },
		app: {
			if: useIsPastOnboarding,
			screenOptions: { presentation: 'modal' },
			screens: {
				Tab: TabNavigator,
				FlightsBookFlow: { screen: FlightsBookNavigator, options: { gestureEnabled: false } },
				HotelsBookFlow: HotelsBookNavigator,
				CarsBookFlow: CarsBookNavigator,
				InnerModal: {
					screen: InnerModalNavigator,
					options: { gestureEnabled: false },
					...sheetInsets,
				},
				...carOverlayScreens,
				NewsletterFlow: { screen: NewsletterNavigator, ...sheetInsets },
			},
		},
		// The screen below an overlay stays visible.
		overlays: {
			if: useIsPastOnboarding,
			screenOptions: { presentation: 'transparentModal', animation: 'fade' },
			screens: {
				...gameOverlayScreens,
				...homeOverlayScreens,
				...hotelOverlayScreens,
				PubSubModal,
			},
		},
	},
});
