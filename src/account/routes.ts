import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Traveler } from '@/booking/model/Traveler';
import type { LiveParam } from '@/navigation/LiveParam';
import type { PromotionsParams } from './model/promotions/PromotionsParams';

export type AccountRoutes = {
	Account: undefined;
	Preferences: undefined;
	Travelers: undefined;
	/** Adds a new traveller unless `item` is given. */
	EditTraveler: { item?: Traveler } | undefined;
	PaymentMethods: undefined;
	/** Adds a new card unless the `id` of a saved one is given. */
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
	/** Set by the developer settings, which only developers can open. Links never set it. */
	bypassFeatureFlagCheck?: boolean;
};

/** The two top tabs of the Trips tab. */
export type TripsRoutes = {
	Favorites: undefined;
	TripsBookings: BookingsParams | undefined;
};

/** `selectedSection` is the section that the list scrolls to. */
export type BookingsParams = { selectedSection?: 'current' | 'past' };

/** The screens of the Trips tab besides the searches. */
export type TripsTabRoutes = {
	Trips: NavigatorScreenParams<TripsRoutes> | undefined;
	FlightConfirmation: FlightConfirmationParams;
};

/** The backend finds a booking by its record locator and the e-mail address of the booking. */
type FlightConfirmationParams = {
	email: string;
	locator: string;
	/** URL of the booking's web page. */
	locatorUrl?: string;
	/** The destination, shown in the header until the booking is loaded. */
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
	/** Called when the sign-in and all its steps are finished, or when the user gives up. */
	onClose?: LiveParam<() => void>;
	/** Changed by the screen itself, to share it with the header. */
	mode?: SignInMode;
};

/** The choice of services, the form for existing accounts, and the form for new ones. */
export type SignInMode = 'landing' | 'email' | 'signup';

export type ActivateAccountParams = {
	/** The account's address, which a recovery needs. */
	email?: string;
	/** Number of digits. */
	codeLength?: number;
	viewType?: ActivationPurpose;
	/**
	 * Called with this route's key when the account is active or the user gives up. Must close the
	 * screen.
	 */
	onClose?: LiveParam<(routeKey: string) => void>;
};

/** The code either activates a new account or signs in a user who has forgotten the password. */
export type ActivationPurpose = 'activation' | 'recovery';

type EmailInputPopupParams = {
	initialEmail?: string;
	onConfirm: LiveParam<(answer: EmailAnswer) => void>;
};

export type EmailAnswer = {
	email: string;
	/** Proves to the backend that the request comes from a person. */
	captchaToken: string;
	/** Closes the popup, which stays open until this is called. */
	close: () => void;
};
