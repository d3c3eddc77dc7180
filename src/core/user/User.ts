import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import {
	addFlightSearchAlert,
	deleteFlightSearchAlert,
	disableFlightSearchAlert,
	enableFlightSearchAlert,
} from './changeFlightSearchAlerts';
import { fetchFlightSearchAlerts } from './fetchFlightSearchAlerts';
import { fetchUserInfo } from './fetchUserInfo';
import { formatRealname } from './formatRealname';
import { getEmail } from './getEmail';
import { getFlightSearchAlert, type TrackedSearch } from './getFlightSearchAlert';
import { getHomeAirport } from './getHomeAirport';
import { isLoggedIn } from './isLoggedIn';
import { logout } from './logout';
import { pseudoLogin } from './pseudoLogin';
import {
	updateAppTrackingTransparencyStatus,
	updateCurrency,
	updateFcmToken,
} from './reportUserInfo';
import { getRewardsSummary } from './rewardsSummary';
import { setAuthenticatedSessionID } from './setAuthenticatedSessionID';
import { setCurrency } from './setCurrency';
import { updateBrazeID } from './updateBrazeID';
import { updatePassiveFlightSearchAlert } from './updatePassiveFlightSearchAlert';
import { updatePushToken } from './updatePushToken';
import { updateReferrer } from './updateReferrer';
import { updateUserInfo, updateUserInfoIfNeeded } from './updateUserInfo';

/** The one person who uses the app, signed in or not. What it knows survives a restart. */
export const User = {
	// Session
	isLoggedIn,
	isActivated: () => LocalDataStorage.getIsAccountActivated(),
	makeAccountActive() {
		LocalDataStorage.setIsAccountActivated(true);
		LocalDataStorage.setIsLoggedInWithTarvolin(true);
	},
	getSessionID: () => LocalDataStorage.getSessionID(),
	setAuthenticatedSessionID,
	pseudoLogin,
	logout,

	// Record
	getPreferences: () => LocalDataStorage.getUserPreferences(),
	getEmail,
	getRealname() {
		const preferences = LocalDataStorage.getUserPreferences();
		return preferences ? formatRealname(preferences) : undefined;
	},
	getHomeAirport,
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
	hasFavorites: () => LocalDataStorage.getFavorites().length > 0,
	hasFlightSearchAnAlert: (search: TrackedSearch) => getFlightSearchAlert(search) !== undefined,
	updatePassiveFlightSearchAlert,
};
