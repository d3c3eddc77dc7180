import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { AccountModalRoutes, AccountRoutes, TripsRoutes } from './routes';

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
	Promotions: { screen: PlaceholderScreen },
};

export const tripsScreens: ScreenTable<TripsRoutes> = {
	Favorites: { screen: PlaceholderScreen },
	TripsBookings: { screen: PlaceholderScreen },
};

export const accountModalScreens: ScreenTable<AccountModalRoutes> = {
	Feedback: { screen: PlaceholderScreen },
	About: { screen: PlaceholderScreen },
	Auth: { screen: PlaceholderScreen },
	ActivateAccount: { screen: PlaceholderScreen },
	EmailInputPopup: { screen: PlaceholderScreen },
};
