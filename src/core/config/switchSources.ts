/*
 * Gives each listed switch a function that works out its boolean from local storage, a remote
 * value, the kind of build or a constant. Since the entries are functions, a value is read at the
 * moment of the call, not when the module loads. The type demands an entry for every switch
 * without a remote value of its own name.
 */
import { Constants } from '@/core/constants/Constants';
import { canAskGoogle } from '@/core/maps/canAskGoogle';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { SwitchName } from './configOptionNames';
import type { RemoteName } from './remoteValues';
import { remoteBoolean } from './remoteValues';

type Source = () => boolean;

/**
 * Where each switch gets its value. Switches that aren't listed use the remote value of the same
 * name.
 */
export const switchSources: Record<Exclude<SwitchName, RemoteName>, Source> &
	Partial<Record<SwitchName, Source>> = {
	isDeveloperMode: () => LocalDataStorage.getIsDeveloperMode(false),
	// On in a test build, whatever the remote value says.
	isPromotionsScreenEnabled: () =>
		Constants.IS_MAESTRO_TEST || remoteBoolean('isPromotionsScreenEnabled'),
	isUpdateNeeded: () => LocalDataStorage.getConfigNeedsUpdate(false),
	isCapchtaRequired: () => !Constants.IS_MAESTRO_TEST && LocalDataStorage.getRequiresCaptcha(true),
	isBwtEnabled: () => LocalDataStorage.getBwtEnabled(true),
	isSkipBwtCheckoutToConfirmationEnabled: () => false,
	isSkipHotelCheckoutToConfirmationEnabled: () => false,
	isBwtNewFareClassFormatEnabled: () => LocalDataStorage.getBwtNewFareClassFormatEnabled(true),
	isStagingUpdatesEnabled: () => LocalDataStorage.getStagingUpdatesEnabled(false),
	isFareClassSelectionEnabled: () => LocalDataStorage.getFareClassSelectionEnabled(true),
	isHotelCheckoutEnabled: () => LocalDataStorage.getHotelCheckoutEnabled(true),
	isHotelsApplePayEnabled: () => LocalDataStorage.getHotelsApplePayEnabled(false),
	// A stored user ID turns this on; a missing or empty one gives false.
	isBrazeEnabled: () => Boolean(LocalDataStorage.getBrazeUserID()),
	// The remote name lacks "is" and "Enabled", so a lookup by the switch's own name would miss
	// it.
	isShowHomeAirportPopupAfterSignInEnabled: () => remoteBoolean('showHomeAirportPopupAfterSignIn'),
	isShowHomeAirportPopupForNonAuthEnabled: () => remoteBoolean('showHomeAirportPopupForNonAuth'),
	isStoriesExternalBrowserEnabled: () => LocalDataStorage.getStoriesExternalBrowserEnabled(true),
	isTarvguesserEnabled: () => canAskGoogle && LocalDataStorage.getTarvguesserEnabled(),
	isRegionSearchEnabled: () => LocalDataStorage.getRegionSearchEnabled(true),
	isDarkModeEnabled: () => Constants.IS_MAESTRO_TEST || remoteBoolean('isDarkModeEnabled'),
	isTarvguesserNegativePointsEnabled: () => {
		const disabledFrom = LocalDataStorage.getTarvguesserDisableNegativatePointsDate();
		// Texts in the form "YYYY-MM-DD" sort by time. With "2025-03-10" stored, the switch is on
		// through "2025-03-09" and off from the 10th; without a date it stays on.
		return !disabledFrom || disabledFrom > todayInUTC();
	},
	// The stored flag has the opposite meaning, so the switch is on until the flag is set.
	isTarvGuesserShowLocationInSummaryEnabled: () =>
		!LocalDataStorage.getTarvGuesserDisableShowLocationInSummary(),
	isStripeDevelopmentKeyEnabled: () => false,
	isStoriesPauseEnabled: () => true,
	isTikTokEnabled: () => LocalDataStorage.getTikTokEnabled(false),
	isTikTokFallbackEnabled: () => LocalDataStorage.getTikTokFallbackEnabled(false),
	isAirlineMilesRedirectEnabled: () => LocalDataStorage.getAirlineMilesRedirectEnabled(false),
};

function todayInUTC(): string {
	// The ISO text is in UTC: "2025-03-09T23:30:00.000Z" gives "2025-03-09", whatever the device's
	// zone.
	return new Date().toISOString().slice(0, 'YYYY-MM-DD'.length);
}
