import { publish } from '@/core/bus/bus';
import { buildSettings } from '@/core/constants/buildSettings';
import { Constants } from '@/core/constants/Constants';
import {
	EVENTS_AUTH_DID_CHANGE,
	EVENTS_CURRENCY_DID_CHANGE,
	EVENTS_SEARCH_TRACKED,
	EVENTS_USER_RECORD_DID_CHANGE,
} from '@/core/constants/topics';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { type FlightSearchAlert, isAlert } from '@/core/user/FlightSearchAlert';
import { readRate, type UserCurrency, type UserPreferences } from '@/core/user/UserPreferences';
import { widgetPreferences } from '@/platform/storage/widgetPreferences';
import { SyncStorage } from './SyncStorage';
import {
	accessors,
	isFlag,
	isList,
	isNumber,
	isRecord,
	isText,
	type Setting,
	setting,
} from './setting';

/** Copies the value to the store that the home-screen widgets read. Failures are ignored. */
function mirrorToWidgets(item: 'sessionId' | 'currencyInfo' | 'favorites', text: string) {
	widgetPreferences.setItem(buildSettings.appGroupId, item, text).catch(() => {});
}

export type BookingKind = 'flights' | 'hotels' | 'cars';

const SESSION_ID = 'SESSION_ID';
const sessionID = setting(SESSION_ID, isText);
// The key is misspelt, but existing users have it in their stores.
const isLoggedIn = setting('IS_LOGGED_IN_TARVOILN', isFlag, false);
const isActivated = setting('IS_ACCOUNT_ACTIVATED', isFlag, false);
const preferences = setting('USER_PREFERENCES', isText);
const currency = setting('USER_CURRENCY', isRecord<UserCurrency>());
const favorites = setting('FAVORITES', isList<FlightSearchAlert | null>());

const mirrorSession = () => mirrorToWidgets('sessionId', sessionID.get(''));

const changeLogin = (flag: Setting<boolean, boolean>, value?: boolean) => {
	const before = flag.get();
	flag.set(value);
	if (value !== before) publish(EVENTS_AUTH_DID_CHANGE);
};

/** Null without a valid rate, since no price could be shown. */
function withUsableRate(chosen: UserCurrency | null | undefined): UserCurrency | null {
	const currency_rate = readRate(chosen?.currency_rate);
	return chosen && currency_rate ? { ...chosen, currency_rate } : null;
}

const getFavorites = (includeDisabled = false) => {
	const alerts = favorites.get([]).filter(isAlert);
	return includeDisabled ? alerts : alerts.filter(({ enabled }) => enabled);
};

export const sessionSettings = {
	getSessionID: () => sessionID.get(),
	setSessionID(id?: string | null) {
		sessionID.set(id);
		mirrorSession();
	},
	/** Kept in memory only, since the secure store keeps the session of a signed-in user. */
	setAuthenticatedSessionID(id: string) {
		SyncStorage.setInMemory(SESSION_ID, id);
		mirrorSession();
	},

	getIsLoggedInWithTarvolin: () => isLoggedIn.get(),
	setIsLoggedInWithTarvolin: (value?: boolean) => changeLogin(isLoggedIn, value),
	getIsAccountActivated: () => isActivated.get(),
	setIsAccountActivated: (value?: boolean) => changeLogin(isActivated, value),

	/** Stored as JSON inside a JSON text, as existing users have it in their stores. */
	getUserPreferences(): UserPreferences | null {
		try {
			return JSON.parse(preferences.get('null'));
		} catch {
			return null;
		}
	},
	setUserPreferences(record: UserPreferences | null) {
		preferences.set(JSON.stringify(record));
		publish(EVENTS_USER_RECORD_DID_CHANGE);
	},

	getUserCurrency: () =>
		withUsableRate(currency.get()) ?? { currency_code: 'USD', currency_rate: 1 },
	setUserCurrency(chosen: UserCurrency | null) {
		const value = withUsableRate(chosen);
		currency.set(value);
		mirrorToWidgets('currencyInfo', JSON.stringify(value));
		mirrorSession();
		publish(EVENTS_CURRENCY_DID_CHANGE);
	},

	getFavorites,
	setFavorites(alerts: FlightSearchAlert[] | null) {
		favorites.set(alerts);
		mirrorToWidgets('favorites', JSON.stringify(alerts));
		mirrorSession();
		publish(EVENTS_SEARCH_TRACKED, { number: getFavorites().length });
	},

	...accessors({
		CodeLength: setting('CODE_LENGTH', isNumber, Constants.DEFAULT_ACTIVATION_CODE_LENGTH),
		HomeAirport: setting('HOME_AIRPORT', isRecord<FlightSuggestion>()),
		/** What the user may have booked: the request was sent, but its answer is missing. */
		UnansweredBookings: setting(
			'UNANSWERED_BOOKINGS',
			isRecord<Partial<Record<BookingKind, boolean>>>(),
			{},
		),
	}),
};

type AlertRoute = { from: string; to: string; when: string; when_back?: string | null };

/** One-way keys end in "null", as existing users have them in their stores. */
const notifiedPrice = ({ from, to, when, when_back }: AlertRoute) =>
	setting(`FAVORITE_NOTIFICATION_PRICE_${from}_${to}_${when}${when_back ?? null}`, isNumber);

/** The last price of each alert that the user was notified of. */
export const notifiedPrices = {
	getFavoriteLastNotificationPrice: (route: AlertRoute) => notifiedPrice(route).get(0),
	setFavoriteLastNotificationPrice: (route: AlertRoute, price?: number) =>
		notifiedPrice(route).set(price),
	clearAllFavoritesLastNotificationPrice() {
		for (const { src, dst, depart_date, return_date } of sessionSettings.getFavorites(true)) {
			notifiedPrice({ from: src, to: dst, when: depart_date, when_back: return_date }).set();
		}
	},
};
