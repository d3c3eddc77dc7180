/*
 * Mirrors what is known about the user to analytics, the crash reporter and, in part, the log
 * stash and a social SDK. The other functions here read or build a value and pass it through
 * `setUserAttribute`, which writes it to both Firebase services under the same name. Searches and
 * sign-ins send an event as well, so they appear both as a moment and as a lasting property.
 */
import { Config } from '@/core/config/Config';
import { BuildManifest } from '@/core/device/BuildManifest';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { socialSdk } from '@/platform/services/socialSdk';
import { getEmail, isLoggedIn } from '../user/signedInUser';
import { forwardFlightSearch, forwardSignUp } from './ecommerce/socialEvents';
import { addEvent } from './events';
import { firebase } from './firebase';
import { addToLogStash, logToCrashlytics } from './logs';

/** Sets a user property, or clears it without a value. */
export function setUserAttribute(name: string, value: string | undefined): void {
	firebase().analytics.setUserProperty(name, value ?? null);
	firebase().crashReporter.setAttribute(name, value ?? '');
}

/**
 * Takes a snapshot: a setting changed afterwards reaches the services only with the next call.
 */
export function updateUserAttributes(): void {
	setUserAttribute('is_logged_in', String(isLoggedIn()));
	setUserAttribute('is_location_enabled', String(LocalDataStorage.getIsLocationEnabled()));
	setUserAttribute('currency_code', LocalDataStorage.getUserCurrency().currency_code);
	// Sends the count, not the favourites themselves.
	setUserAttribute('number_of_favorites', String(LocalDataStorage.getFavorites().length));
	setUserAttribute('app_version', BuildManifest.version);
}

/** Tells the outside services who is signed in, or clears the user when there is no record. */
export function updateUserID(): void {
	const storedId = LocalDataStorage.getUserPreferences()?.user_id;
	// `== null` covers a missing record and a missing id alike, while an id of 0 becomes "0".
	const id = storedId == null ? undefined : String(storedId);
	firebase().analytics.setUserId(id ?? null);
	firebase().crashReporter.setUserId(id ?? '');
	setUserAttribute('userId', id);
	addToLogStash(`setUserID: ${id ?? null}`);
	const isShared = Config.getBooleanValue('isFBEventsLoggingEnabled');
	// The SDK is told at each call: null goes out when the flag is off or no email is known.
	socialSdk.setUserData({ email: (isShared && getEmail()) || null });
}

export function updateFlightSearchAttributes(
	screen: string,
	sourceCode: string,
	destinationCode: string,
	departureDate: string,
	returnDate = '',
): void {
	// A one-way search leaves `returnDate` empty, so the text ends in a hyphen.
	const route = `${sourceCode}-${destinationCode} | ${departureDate}-${returnDate}`;
	setUserAttribute('flight_search', route);
	addEvent('new_flight_search', screen, { route });
	forwardFlightSearch(sourceCode, destinationCode);
}

export function updateHotelSearchAttributes(
	screen: string,
	cityName: string,
	checkinDate: string,
	checkoutDate: string,
): void {
	const route = `${cityName} | ${checkinDate}-${checkoutDate}`;
	setUserAttribute('hotel_search', route);
	addEvent('new_hotel_search', screen, { route });
}

/** Reports only the end of the token: the whole token gives access to the booking. */
export function setBookingAttribute(name: string, token: string): void {
	setUserAttribute(name, token.slice(-4));
}

type SignInMethod = 'email' | 'facebook' | 'apple' | 'google' | 'tiktok';

/**
 * Calls analytics directly instead of `addEvent`, so the event is named plainly `login`; the two
 * logs then need their own calls.
 */
export function addLoginEvent(method: SignInMethod): void {
	firebase().analytics.logEvent('login', { method });
	setUserAttribute('account_type', method);
	logToCrashlytics('login', { method });
	addToLogStash('login', { method });
}

/** Only e-mail accounts are created in the app; other sign-in methods count as a login. */
export function addSignUpEvent(): void {
	const method = 'email';
	// Analytics gets `sign_up`, but both logs say `signup`: search them for that spelling.
	firebase().analytics.logEvent('sign_up', { method });
	setUserAttribute('account_type', method);
	logToCrashlytics('signup', { method });
	addToLogStash('signup', { method });
	forwardSignUp();
}
