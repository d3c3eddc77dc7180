import type { AppState } from '../contracts/AppState';
import type { PushMessage, PushPermission } from '../contracts/Notifications';
import type { RemoteValues } from '../contracts/OutsideServices';
import type { PermissionStatus } from '../contracts/Permissions';
import { createSignal } from '../createSignal';
import { demoRemoteConfig } from '../services/demoRemoteConfig';
import { createBrowserStore } from './createBrowserStore';

/** Services that can be made to fail, to test how the app handles it. */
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
	/** `browser` uses the browser's colour scheme. */
	colorScheme: 'browser' | 'light' | 'dark';
	/** A locale tag; empty to use the browser's languages. */
	locale: string;
	connection: 'online' | 'offline' | 'unknown';
	appState: AppState;
	/** Height of the open keyboard in points. Browsers on computers have none. */
	keyboardHeight: number;
	isGMS: boolean;
	/** Whether another app can open links that leave this one. */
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
		/** `browser` uses the browser's geolocation. */
		source: 'simulated' | 'browser';
		latitude: number;
		longitude: number;
		accuracy: number;
		delay: number;
		/** 0 if a position is found. */
		errorCode: number;
	};
	isHighAccuracyLocationMode: boolean;
	/** Override the built-in remote values after the next fetch. */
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
	remoteValues: { ...demoRemoteConfig, dashboard: JSON.stringify(demoRemoteConfig.dashboard) },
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

/**
 * Reads settings for one visit from the address: `?platform=ios&isGMS=false`. Only texts and flags.
 */
const readAddress = (): Partial<SimulatedDevice> => {
	const chosen = [...new URLSearchParams(location.search)].flatMap(([name, text]) => {
		const usual = Object.entries(defaults).find(([key]) => key === name)?.[1];
		if (typeof usual === 'string') return [[name, text]];
		if (typeof usual === 'boolean') return [[name, text === 'true']];
		return [];
	});
	return Object.fromEntries(chosen);
};

/**
 * What launched the app only applies to one start. After a reload, the app was opened by its icon.
 */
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
		// The storage is full: the settings last until the page is closed.
	}
};
keep();

const changed = createSignal<keyof SimulatedDevice>();

const put = (change: Partial<SimulatedDevice>) => {
	current = { ...current, ...change };
	for (const name of Object.keys(change)) changed.emit(name as keyof SimulatedDevice);
};

/**
 * The phone that the browser simulates. Set by the device panel or a test, and kept after a reload.
 */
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

	/** Calls the listener when this setting changes. */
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
