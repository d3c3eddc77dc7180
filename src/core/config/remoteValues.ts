import { avoidGMS } from '@/core/device/avoidGMS';
import { remoteConfig } from '@/platform/remoteConfig';
import type { SwitchName } from './configOptionNames';
import { DefaultDashboardSections } from './dashboardSections';

/** The built-in value of every remote setting; they hold until the service has answered once. */
const firebaseDefaults = {
	dashboard: JSON.stringify(DefaultDashboardSections),
	notificationPermissionVariant: 'color',
	notificationPermissionFavoriteVariant: 'color',
	attPermissionVariant: 'color',
	brazeAuthBearer: '',
	showHomeAirportPopupAfterSignIn: true,
	showHomeAirportPopupForNonAuth: true,
	isPromotionsScreenEnabled: false,
	isShowCarRentalAutocompleteEnabled: true,
	isDealsLocationChangeEnabled: false,
	isDashboardTopSavingsEnabled: true,
	isTarvguesserLocationDisplayed: false,
	isDarkModeEnabled: false,
	isRegistrationCaptchaRequired: true,
	isHotelSearchTabDefault: false,
	isShowHotelsAfterBookingEnabled: false,
	isNewsletterEnabled: true,
	isNotificationPermissionOnboardingFlowEnabled: false,
	isStaysLabelEnabled: false,
	isFBEventsLoggingEnabled: true,
	isSelfTransferLayoverUiEnabled: true,
	isFlightBackendFiltersEnabled: true,
	isFlightBookIntentEnabled: false,
	isHotelBookIntentEnabled: true,
	isCarsSearchEnabled: true,
	isPaymentMethodsEnabled: false,
	isFlightsConfirmationEnabled: true,
	isHotelsRedirectionEnabled: false,
	isInfantsSupportEnabled: true,
	isAirlineIconEnabled: false,
	isNewCarsIntegrationEnabled: true,
	isGuaranteeBannerEnabled: true,
	isRuvevIvedozEnabled: true,
	isSeparateTicketsSavingsEnabled: true,
	isHiddenCityNotesUIv2Enabled: true,
	isTravelTuesdayPromoEnabled: true,
	isCarsInsuranceEnabled: true,
};

export type RemoteName = keyof typeof firebaseDefaults;

const defaults: Readonly<Record<string, string | boolean>> = firebaseDefaults;

// Screens read switches before the first fetch has begun.
remoteConfig.setDefaults(defaults);

export function remoteBoolean(name: RemoteName | SwitchName): boolean {
	return avoidGMS() ? Boolean(defaults[name]) : remoteConfig.getBoolean(name);
}

export function remoteText(name: RemoteName): string {
	return avoidGMS() ? String(defaults[name]) : remoteConfig.getString(name);
}

/** Fetches the remote settings; until then, and after a failure, the last known or built-in ones hold. */
export async function refreshRemoteValues(): Promise<void> {
	if (!avoidGMS()) await remoteConfig.fetchAndActivate();
}
