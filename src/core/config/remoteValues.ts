import { buildSettings } from '@/core/constants/buildSettings';
import { isRecord, setting } from '@/core/storage/setting';
import type { RemoteValues } from '@/platform/contracts/OutsideServices';
import { remoteConfig } from '@/platform/services/remoteConfig';
import type { SwitchName } from './configOptionNames';
import { DefaultDashboardSections } from './dashboardSections';

/** The built-in value of every remote setting, used until a file with settings has arrived. */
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

/** The last fetched values. Screens render with them at the next start, before the file arrives. */
const lastFetched = setting('REMOTE_VALUES', isRecord<RemoteValues>());

/** The only secret among the remote values, and therefore never stored on the device. */
let bearer: RemoteValues[string] | undefined;

const truthy = new Set(['1', 'true', 't', 'yes', 'y', 'on']);

export function remoteBoolean(name: RemoteName | SwitchName): boolean {
	return truthy.has(remoteText(name).toLowerCase());
}

export function remoteText(name: RemoteName | SwitchName): string {
	const fetched = name === 'brazeAuthBearer' ? bearer : lastFetched.get()?.[name];
	return String(fetched ?? defaults[name] ?? '');
}

/** False until the first file with settings has arrived on this phone. */
export const hasRemoteValues = () => lastFetched.get() !== undefined;

/**
 * Fetches the remote settings. Until then, and after a failure, the last fetched or built-in ones
 * apply.
 */
export async function refreshRemoteValues(): Promise<void> {
	if (!buildSettings.remoteConfigUrl) return;
	const { brazeAuthBearer, ...others } = await remoteConfig.fetch(buildSettings.remoteConfigUrl);
	bearer = brazeAuthBearer;
	lastFetched.set(others);
}
