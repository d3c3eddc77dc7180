import type { NavigatorScreenParams } from '@react-navigation/native';
import type { LiveParam } from '@/navigation/LiveParam';
import type { PromotionsParams } from './model/promotions/PromotionsParams';

export type AccountRoutes = {
	Account: undefined;
	Preferences: undefined;
	Travelers: undefined;
	EditTraveler: undefined;
	PaymentMethods: undefined;
	PaymentMethodForm: undefined;
	DeleteAccount: undefined;
	DevSettings: undefined;
	DevDeploymentConfig: { id?: string } | undefined;
	DevNetworkLogs: undefined;
	Promotions: PromotionsParams | undefined;
};

/** The two top tabs of the Trips tab. */
export type TripsRoutes = {
	Favorites: undefined;
	TripsBookings: { selectedSection?: 'current' | 'past' } | undefined;
};

/** What the Trips tab's stack holds besides the searches. */
export type TripsTabRoutes = {
	Trips: NavigatorScreenParams<TripsRoutes> | undefined;
};

export type AccountModalRoutes = {
	Feedback: { source?: string } | undefined;
	About: undefined;
	Auth: { onClose?: LiveParam<() => void> } | undefined;
	ActivateAccount: { codeLength?: number; email?: string } | undefined;
	EmailInputPopup: undefined;
};
