import { createBrowserStore } from './browser/createBrowserStore';
import { remoteDashboard } from './browser/remoteDashboard';
import type { AppState } from './contracts/AppState';
import type { PushMessage, PushPermission } from './contracts/Notifications';
import type { RemoteValues } from './contracts/OutsideServices';
import type { PermissionStatus } from './contracts/Permissions';
import { createSignal } from './createSignal';

/** Facilities that can be told to fail, to see what the app makes of it. */
export type FailingService =
	| 'asyncStore'
	| 'secureStore'
	| 'remoteConfig'
	| 'realtimeLog'
	| 'fraudPrevention'
	| 'inAppBrowser'
	| 'otherApps'
	| 'launchLink'
	| 'storeVersion'
	| 'scriptUpdates'
	| 'signIn'
	| 'payments';

export type SimulatedDevice = {
	platform: 'android' | 'ios';
	isTablet: boolean;
	/** `browser` follows the browser's own scheme. */
	colorScheme: 'browser' | 'light' | 'dark';
	/** A locale tag; empty follows the browser's languages. */
	locale: string;
	connection: 'online' | 'offline' | 'unknown';
	appState: AppState;
	/** Height in points that an open keyboard covers; browsers on a computer have none. */
	keyboardHeight: number;
	isGMS: boolean;
	/** Whether another app takes links that leave this one. */
	hasOtherApps: boolean;
	isHeadless: boolean;
	launchLink: string;
	launchDynamicLink: string;
	launchEngagementLink: string;
	launchNotification: PushMessage | null;
	pushPermission: PushPermission;
	pushAnswer: 'authorized' | 'denied';
	locationPermission: PermissionStatus;
	locationAnswer: PermissionStatus;
	trackingPermission: PermissionStatus;
	trackingAnswer: PermissionStatus;
	position: {
		/** `browser` asks the browser's own geolocation. */
		source: 'simulated' | 'browser';
		latitude: number;
		longitude: number;
		accuracy: number;
		delay: number;
		/** 0: a position is found. */
		errorCode: number;
	};
	isHighAccuracyLocationMode: boolean;
	/** Laid over the app's built-in remote values by the next fetch. */
	remoteValues: RemoteValues;
	storeVersion: string;
	scriptUpdate: 'none' | 'available';
	failing: readonly FailingService[];
};

const defaults: SimulatedDevice = {
	platform: 'android',
	isTablet: false,
	colorScheme: 'browser',
	locale: '',
	connection: 'online',
	appState: 'active',
	keyboardHeight: 0,
	isGMS: true,
	hasOtherApps: true,
	isHeadless: false,
	launchLink: '',
	launchDynamicLink: '',
	launchEngagementLink: '',
	launchNotification: null,
	pushPermission: 'notDetermined',
	pushAnswer: 'authorized',
	locationPermission: 'denied',
	locationAnswer: 'granted',
	trackingPermission: 'denied',
	trackingAnswer: 'granted',
	position: {
		source: 'simulated',
		latitude: 40.7128,
		longitude: -74.006,
		accuracy: 20,
		delay: 300,
		errorCode: 0,
	},
	isHighAccuracyLocationMode: true,
	remoteValues: { dashboard: remoteDashboard, isPaymentMethodsEnabled: true },
	storeVersion: '',
	scriptUpdate: 'none',
	failing: [],
};

const store = createBrowserStore('device');

const readStored = (): Partial<SimulatedDevice> => {
	try {
		return JSON.parse(store.get('settings') ?? '{}');
	} catch {
		return {};
	}
};

/** `?platform=ios&isGMS=false` sets plain settings for one visit, so that a link can show a certain device. */
const readAddress = (): Partial<SimulatedDevice> => {
	const chosen = [...new URLSearchParams(location.search)].flatMap(([name, text]) => {
		const usual = Object.entries(defaults).find(([key]) => key === name)?.[1];
		if (typeof usual === 'string') return [[name, text]];
		if (typeof usual === 'boolean') return [[name, text === 'true']];
		return [];
	});
	return Object.fromEntries(chosen);
};

/** What started the app holds for one start: after a reload it was opened by a tap on its icon. */
const endsWithVisit = (name: string) => name.startsWith('launch') || name === 'appState';

const atStart = readStored();
let current: SimulatedDevice = { ...defaults, ...atStart, ...readAddress() };
let stored: Partial<SimulatedDevice> = Object.fromEntries(
	Object.entries(atStart).filter(([name]) => !endsWithVisit(name)),
);
const keep = () => {
	try {
		store.set('settings', JSON.stringify(stored));
	} catch {
		// The browser has no room left: the settings last until the page is left.
	}
};
keep();

const changed = createSignal<keyof SimulatedDevice>();

const put = (change: Partial<SimulatedDevice>) => {
	current = { ...current, ...change };
	for (const name of Object.keys(change)) changed.emit(name as keyof SimulatedDevice);
};

/** The phone that the browser stands in for: set on the device panel or by a test, kept over reloads. */
export const simulatedDevice = {
	get<Name extends keyof SimulatedDevice>(name: Name): SimulatedDevice[Name] {
		return current[name];
	},

	set(change: Partial<SimulatedDevice>) {
		stored = { ...stored, ...change };
		keep();
		put(change);
	},

	reset() {
		stored = {};
		keep();
		put(defaults);
	},

	/** Calls the listener with each new value of one setting. */
	watch<Name extends keyof SimulatedDevice>(
		name: Name,
		listener: (value: SimulatedDevice[Name]) => void,
	) {
		return changed.subscribe((changedName) => {
			if (changedName === name) listener(current[name]);
		});
	},

	failIfTold(service: FailingService) {
		if (current.failing.includes(service)) throw new Error(`${service} was told to fail`);
	},
};
