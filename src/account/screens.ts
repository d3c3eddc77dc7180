/*
 * Connects the route names of the account and trips areas with their components and header
 * options. The components are wrapped by `lazyScreen` around a dynamic import, then placed in four
 * tables: account pages, the two trips tabs, the Trips tab itself and the modals. The tabs are
 * first built into a navigator, whose component then serves as one screen of the Trips tab. The
 * tables are typed by the route lists in `routes`, so a route added there also needs an entry
 * here.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { topTabs } from '@/ui/theme/navigationOptions';
import type { AccountModalRoutes, AccountRoutes, TripsRoutes, TripsTabRoutes } from './routes';
import {
	AboutNavigationOptionsModal,
	FeedbackNavigationOptionsModal,
} from './ui/about/aboutHeaders';
import { PromotionsNavigationOptions } from './ui/promotions/PromotionsNavigationOptions';
import {
	EmailInputPopupNavigationOptions,
	SigninNavigationOptions,
} from './ui/signin/signInHeaders';

/**
 * The import sits inside the function, so the module is requested when that function is called and
 * not when this table is loaded. `lazyScreen` gets the named export, since the module object
 * itself is no component. The path must remain a literal for the bundler to find the module. The
 * screens below follow the same pattern.
 */
const SignIn = lazyScreen(async () => (await import('./ui/signin/SignIn')).SignIn);
const ActivateAccount = lazyScreen(
	async () => (await import('./ui/signin/ActivateAccount')).ActivateAccount,
);
const EmailInputPopup = lazyScreen(
	async () => (await import('./ui/signin/EmailInputPopup')).EmailInputPopup,
);
const Account = lazyScreen(async () => (await import('./ui/menu/Account')).Account);
const DeleteAccount = lazyScreen(
	async () => (await import('./ui/menu/DeleteAccount')).DeleteAccount,
);
const About = lazyScreen(async () => (await import('./ui/about/About')).About);
const Feedback = lazyScreen(async () => (await import('./ui/about/Feedback')).Feedback);
const Promotions = lazyScreen(async () => (await import('./ui/promotions/Promotions')).Promotions);
const Preferences = lazyScreen(async () => (await import('./ui/profile/Preferences')).Preferences);
const Travelers = lazyScreen(async () => (await import('./ui/travelers/Travelers')).Travelers);
const EditTraveler = lazyScreen(
	async () => (await import('./ui/travelers/EditTraveler')).EditTraveler,
);
const PaymentMethods = lazyScreen(
	async () => (await import('./ui/payment/PaymentMethods')).PaymentMethods,
);
const PaymentMethodForm = lazyScreen(
	async () => (await import('./ui/payment/PaymentMethodForm')).PaymentMethodForm,
);
const DevSettings = lazyScreen(
	async () => (await import('./ui/developer/DevSettings')).DevSettings,
);
const DevDeploymentConfig = lazyScreen(
	async () => (await import('./ui/developer/DevDeploymentConfig')).DevDeploymentConfig,
);
const DevNetworkLogs = lazyScreen(
	async () => (await import('./ui/developer/DevNetworkLogs')).DevNetworkLogs,
);
const Favorites = lazyScreen(async () => (await import('./ui/trips/Favorites')).Favorites);
/**
 * Registered below under the route name `TripsBookings`, which is the name to navigate to.
 */
const Bookings = lazyScreen(async () => (await import('./ui/trips/Bookings')).Bookings);
const FlightConfirmation = lazyScreen(
	async () => (await import('./ui/trips/FlightConfirmation')).FlightConfirmation,
);

/**
 * Shared by the list of payment methods and the form for one of them, so the header title stays
 * the same between the two.
 */
const paymentMethodsOptions = { title: LocalizedStrings.profile.paymentMethods.title };

/**
 * The titles are plain values read while this module loads, so the localized strings must be ready
 * before it is imported. `EditTraveler` has an empty title because the same route serves both for
 * adding a traveller and for editing one.
 */
export const accountScreens: ScreenTable<AccountRoutes> = {
	Account: { screen: Account, options: { title: LocalizedStrings.accounts.title } },
	Preferences: {
		screen: Preferences,
		options: { title: LocalizedStrings.profile.preferences.title },
	},
	Travelers: { screen: Travelers, options: { title: LocalizedStrings.profile.travelers.title } },
	EditTraveler: { screen: EditTraveler, options: { title: '' } },
	PaymentMethods: { screen: PaymentMethods, options: paymentMethodsOptions },
	PaymentMethodForm: { screen: PaymentMethodForm, options: paymentMethodsOptions },
	DeleteAccount: {
		screen: DeleteAccount,
		options: { title: LocalizedStrings.profile.preferences.header.deleteAccount },
	},
	DevSettings: { screen: DevSettings, options: { title: 'Developer Settings' } },
	DevDeploymentConfig: {
		screen: DevDeploymentConfig,
		options: { title: 'Dev Deployment Config' },
	},
	DevNetworkLogs: { screen: DevNetworkLogs, options: { title: 'Network Logs' } },
	Promotions: { screen: Promotions, options: PromotionsNavigationOptions },
};

/**
 * Kept apart from the navigator so that the compiler checks the tabs against `TripsRoutes`. It
 * must be defined before the navigator below, which reads it immediately.
 */
export const tripsScreens: ScreenTable<TripsRoutes> = {
	Favorites: { screen: Favorites, options: { title: LocalizedStrings.favorites.title } },
	TripsBookings: {
		screen: Bookings,
		options: { title: LocalizedStrings.profile.bookings.title },
	},
};

/**
 * `screens` comes after the shared tab options and would win over an entry of the same name in
 * them. `getComponent` turns the static configuration into a component, which can then be used as
 * a screen like the others.
 */
const TripsTabs = createMaterialTopTabNavigator({
	...topTabs,
	screens: tripsScreens,
}).getComponent();

/**
 * `Trips` takes the parameters of a nested navigator, so a caller can open a certain tab: `{
 * screen: 'TripsBookings', params: { selectedSection: 'past' } }` leads to the past bookings. The
 * title of a flight confirmation is empty here because it depends on the booking.
 */
export const tripsTabScreens: ScreenTable<TripsTabRoutes> = {
	Trips: { screen: TripsTabs, options: { title: LocalizedStrings.tabbar.trips } },
	FlightConfirmation: { screen: FlightConfirmation, options: { title: '' } },
};

/**
 * The sign-in screen goes by the route name `Auth`. `ActivateAccount` hides the navigator's
 * header, so it can't rely on a close button there.
 */
export const accountModalScreens: ScreenTable<AccountModalRoutes> = {
	Feedback: { screen: Feedback, options: FeedbackNavigationOptionsModal },
	About: { screen: About, options: AboutNavigationOptionsModal },
	Auth: { screen: SignIn, options: SigninNavigationOptions },
	ActivateAccount: { screen: ActivateAccount, options: { headerShown: false } },
	EmailInputPopup: { screen: EmailInputPopup, options: EmailInputPopupNavigationOptions },
};
