/*
 * Joins the functions for session, user record, currency, reports and price alerts into one object
 * without state of its own. The getters written out here read LocalDataStorage at each call, so
 * they return what was stored last and send no request. A session comes first; fetchUserInfo then
 * stores the record that getPreferences and getRealname read.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { updateUserInfo, updateUserInfoIfNeeded } from './deviceFacts';
import {
	addFlightSearchAlert,
	deleteFlightSearchAlert,
	disableFlightSearchAlert,
	enableFlightSearchAlert,
	fetchFlightSearchAlerts,
	getFlightSearchAlert,
	type TrackedSearch,
	updatePassiveFlightSearchAlert,
} from './flightSearchAlerts';
import { getHomeAirport } from './getHomeAirport';
import { getRewardsSummary } from './rewardsSummary';
import { logout, markSignedIn, pseudoLogin, setAuthenticatedSessionID } from './session';
import { setCurrency } from './setCurrency';
import { getEmail, isLoggedIn } from './signedInUser';
import { formatRealname } from './UserPreferences';
import { updateBrazeID, updatePushToken } from './updatePushToken';
import {
	fetchUserInfo,
	keepHomeAirport,
	updateAppTrackingTransparencyStatus,
	updateCurrency,
	updateFcmToken,
	updateReferrer,
} from './userInfo';

/** The user of the app, signed in or not. Their data survives a restart. */
export const User = {
	// Session
	isLoggedIn,
	// An anonymous record leaves this flag as it was, so it can be true while isLoggedIn is false.
	isActivated: () => LocalDataStorage.getIsAccountActivated(),
	markSignedIn,
	makeAccountActive: () => markSignedIn({ isActivated: true }),
	getSessionID: () => LocalDataStorage.getSessionID(),
	setAuthenticatedSessionID,
	pseudoLogin,
	logout,

	// Record
	getPreferences: () => LocalDataStorage.getUserPreferences(),
	getEmail,
	// Undefined means that no record is stored; a record without names gives an empty text.
	getRealname() {
		const preferences = LocalDataStorage.getUserPreferences();
		return preferences ? formatRealname(preferences) : undefined;
	},
	getHomeAirport,
	keepHomeAirport,
	fetchUserInfo,
	updateUserInfo,
	updateUserInfoIfNeeded,

	// Currency
	getCurrency: () => LocalDataStorage.getUserCurrency(),
	getCurrencyCode: () => LocalDataStorage.getUserCurrency().currency_code,
	getCurrencyRate: () => LocalDataStorage.getUserCurrency().currency_rate,
	setCurrency,
	updateCurrency,

	// Reports to the backend
	updateAppTrackingTransparencyStatus,
	updateBrazeID,
	updateFcmToken,
	updatePushToken,
	updateReferrer,

	getRewardsSummary,

	// Price alerts
	addFlightSearchAlert,
	deleteFlightSearchAlert,
	disableFlightSearchAlert,
	enableFlightSearchAlert,
	fetchFlightSearchAlerts,
	getFlightSearchAlert,
	// Counts the alerts kept on the device, disabled ones included.
	hasFavorites: () => LocalDataStorage.getFavorites().length > 0,
	// True for a disabled alert as well, if getFlightSearchAlert returns it.
	hasFlightSearchAnAlert: (search: TrackedSearch) => getFlightSearchAlert(search) !== undefined,
	updatePassiveFlightSearchAlert,
};
