import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { topTabs } from '@/ui/theme/navigationOptions';
import type { AccountModalRoutes, AccountRoutes, TripsRoutes, TripsTabRoutes } from './routes';
import { PromotionsNavigationOptions } from './ui/promotions/PromotionsNavigationOptions';
import {
	EmailInputPopupNavigationOptions,
	SigninNavigationOptions,
} from './ui/signin/signInHeaders';

const SignIn = lazyScreen(async () => (await import('./ui/signin/SignIn')).SignIn);
const ActivateAccount = lazyScreen(
	async () => (await import('./ui/signin/ActivateAccount')).ActivateAccount,
);
const EmailInputPopup = lazyScreen(
	async () => (await import('./ui/signin/EmailInputPopup')).EmailInputPopup,
);
const Promotions = lazyScreen(async () => (await import('./ui/promotions/Promotions')).Promotions);

export const accountScreens: ScreenTable<AccountRoutes> = {
	Account: { screen: PlaceholderScreen },
	Preferences: { screen: PlaceholderScreen },
	Travelers: { screen: PlaceholderScreen },
	EditTraveler: { screen: PlaceholderScreen },
	PaymentMethods: { screen: PlaceholderScreen },
	PaymentMethodForm: { screen: PlaceholderScreen },
	DeleteAccount: { screen: PlaceholderScreen },
	DevSettings: { screen: PlaceholderScreen },
	DevDeploymentConfig: { screen: PlaceholderScreen },
	DevNetworkLogs: { screen: PlaceholderScreen },
	Promotions: { screen: Promotions, options: PromotionsNavigationOptions },
};

export const tripsScreens: ScreenTable<TripsRoutes> = {
	Favorites: { screen: PlaceholderScreen },
	TripsBookings: { screen: PlaceholderScreen },
};

const TripsTabs = createMaterialTopTabNavigator({
	...topTabs,
	screens: tripsScreens,
}).getComponent();

export const tripsTabScreens: ScreenTable<TripsTabRoutes> = {
	Trips: { screen: TripsTabs, options: { title: LocalizedStrings.tabbar.trips } },
	FlightConfirmation: { screen: PlaceholderScreen },
};

export const accountModalScreens: ScreenTable<AccountModalRoutes> = {
	Feedback: { screen: PlaceholderScreen },
	About: { screen: PlaceholderScreen },
	Auth: { screen: SignIn, options: SigninNavigationOptions },
	ActivateAccount: { screen: ActivateAccount, options: { headerShown: false } },
	EmailInputPopup: { screen: EmailInputPopup, options: EmailInputPopupNavigationOptions },
};
