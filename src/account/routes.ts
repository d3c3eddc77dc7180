import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Traveler } from '@/booking/model/Traveler';
import type { LiveParam } from '@/navigation/LiveParam';
import type { PromotionsParams } from './model/promotions/PromotionsParams';

export type AccountRoutes = {
	Account: undefined;
	Preferences: undefined;
	Travelers: undefined;
	/** Without a traveller the form adds one. */
	EditTraveler: { item?: Traveler } | undefined;
	PaymentMethods: undefined;
	/** Without the id of a saved card the form adds one. */
	PaymentMethodForm: { id?: string } | undefined;
	DeleteAccount: undefined;
	DevSettings: undefined;
	DevDeploymentConfig: DevDeploymentConfigParams | undefined;
	DevNetworkLogs: undefined;
	Promotions: PromotionsParams | undefined;
};

type DevDeploymentConfigParams = {
	/** The key of a deployment that the screen offers to switch to. */
	id?: string;
	/** Given by the developer settings, which only developers reach. Links never carry it. */
	bypassFeatureFlagCheck?: boolean;
};

/** The two top tabs of the Trips tab. */
export type TripsRoutes = {
	Favorites: undefined;
	TripsBookings: BookingsParams | undefined;
};

/** The list scrolls to this section. */
export type BookingsParams = { selectedSection?: 'current' | 'past' };

/** What the Trips tab's stack holds besides the searches. */
export type TripsTabRoutes = {
	Trips: NavigatorScreenParams<TripsRoutes> | undefined;
	FlightConfirmation: FlightConfirmationParams;
};

/** A booking is found by its record locator together with the address that it was made with. */
type FlightConfirmationParams = {
	email: string;
	locator: string;
	/** The booking's page on the web. */
	locatorUrl?: string;
	/** Where the trip goes, until the booking is there. */
	headerTitle?: string;
};

export type AccountModalRoutes = {
	Feedback: { source?: string } | undefined;
	About: undefined;
	Auth: SignInParams | undefined;
	ActivateAccount: ActivateAccountParams | undefined;
	EmailInputPopup: EmailInputPopupParams;
};

type SignInParams = {
	/** Opens on the form for those who have an account. */
	showLogin?: boolean;
	/** Called when all is done that a sign-in brings with it, or when the user gives up. */
	onClose?: LiveParam<() => void>;
	/** Written by the screen, for its header. */
	mode?: SignInMode;
};

/** The choice of services, and the form for those who have an account and for those who don't. */
export type SignInMode = 'landing' | 'email' | 'signup';

export type ActivateAccountParams = {
	/** For a recovery: whose account it is. */
	email?: string;
	/** Digits. */
	codeLength?: number;
	viewType?: ActivationPurpose;
	/** Called with the key of this route when the account is active or the user gives up: it closes the screen. */
	onClose?: LiveParam<(routeKey: string) => void>;
};

/** A new account's code activates it; whoever has forgotten the password gets in by a code. */
export type ActivationPurpose = 'activation' | 'recovery';

type EmailInputPopupParams = {
	initialEmail?: string;
	onConfirm: LiveParam<(answer: EmailAnswer) => void>;
};

export type EmailAnswer = {
	email: string;
	/** Proves to the backend that a person asks. */
	captchaToken: string;
	/** Closes the popup, which stays open otherwise. */
	close: () => void;
};
