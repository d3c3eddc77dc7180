import { publish } from '@/core/bus/bus';
import { Constants } from '@/core/constants/Constants';
import {
	EVENTS_AUTH_DID_CHANGE,
	EVENTS_CURRENCY_DID_CHANGE,
	EVENTS_SEARCH_TRACKED,
} from '@/core/constants/topics';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import type { UserCurrency } from '@/core/user/UserCurrency';
import type { UserPreferences } from '@/core/user/UserPreferences';
import { SyncStorage } from './SyncStorage';
import { isFlag, isNumber, isText, listOf, recordOf, type Setting, setting } from './setting';
import { mirrorToWidgets } from './widgetMirror';

const SESSION_ID = 'SESSION_ID';
const sessionID = setting(SESSION_ID, isText);
// The misspelt key is how it stands in the stores of existing users.
const isLoggedIn = setting('IS_LOGGED_IN_TARVOILN', isFlag);
const isActivated = setting('IS_ACCOUNT_ACTIVATED', isFlag);
const preferences = setting('USER_PREFERENCES', isText);
const currency = setting('USER_CURRENCY', recordOf<UserCurrency>());
const favorites = setting('FAVORITES', listOf<FlightSearchAlert>());
const codeLength = setting('CODE_LENGTH', isNumber);
const homeAirport = setting('HOME_AIRPORT', recordOf<FlightSuggestion>());

const mirrorSession = () => mirrorToWidgets('sessionId', sessionID.get(''));

const changeLogin = (flag: Setting<boolean>, value?: boolean) => {
	const before = flag.get(false);
	flag.set(value);
	if (value !== before) publish(EVENTS_AUTH_DID_CHANGE);
};

const getFavorites = (includeDisabled = false) => {
	const alerts = favorites.get([]);
	return includeDisabled ? alerts : alerts.filter(({ enabled }) => enabled);
};

export const sessionSettings = {
	getSessionID: () => sessionID.get(),
	setSessionID(id?: string | null) {
		sessionID.set(id);
		mirrorSession();
	},
	/** The id of a signed-in user: the secure store keeps it, this one forgets it with the app's end. */
	setAuthenticatedSessionID(id: string) {
		SyncStorage.setInMemory(SESSION_ID, id);
		mirrorSession();
	},

	getIsLoggedInWithTarvolin: () => isLoggedIn.get(false),
	setIsLoggedInWithTarvolin: (value?: boolean) => changeLogin(isLoggedIn, value),
	getIsAccountActivated: () => isActivated.get(false),
	setIsAccountActivated: (value?: boolean) => changeLogin(isActivated, value),

	/** Kept as text within the text, as in the stores of existing users. */
	getUserPreferences(): UserPreferences | null {
		try {
			return JSON.parse(preferences.get('null'));
		} catch {
			return null;
		}
	},
	setUserPreferences: (record: UserPreferences | null) => preferences.set(JSON.stringify(record)),

	getUserCurrency: () => currency.get({ currency_code: 'USD', currency_rate: 1 }),
	setUserCurrency(value: UserCurrency | null) {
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

	getCodeLength: () => codeLength.get(Constants.DEFAULT_ACTIVATION_CODE_LENGTH),
	setCodeLength: codeLength.set,
	getHomeAirport: () => homeAirport.get(),
	setHomeAirport: homeAirport.set,
};
