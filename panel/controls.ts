/*
 * Builds the panel's groups of fields for the simulated phone, and fills the fields of settings
 * with the values that these have at that moment. A change takes one of three ways: settings.set
 * for the running app, setAndRestart for what the app reads at its start, and an event's emit for
 * something that happens once, such as a tapped message. The fields don't follow settings that
 * change elsewhere. They are built anew when main.ts calls controls again, which happens after
 * each start of the app in the frame.
 */
import type { Device } from '@/platform/browser/deviceWindow';
import type { FailingService } from '@/platform/browser/simulatedDevice';
import type { PushMessage } from '@/platform/contracts/Notifications';
import type { PermissionStatus } from '@/platform/contracts/Permissions';
import { element } from './element';
import { button, choice, flag, group, json, text } from './fields';
import type { Phone } from './Phone';

/**
 * Each name gets its own checkbox in serviceGroup. The type rejects unknown names but doesn't ask
 * for all of them, so a service added to FailingService has no checkbox until it is listed here.
 */
const failingServices: readonly FailingService[] = [
	'asyncStore',
	'secureStore',
	'remoteConfig',
	'realtimeLog',
	'fraudPrevention',
	'inAppBrowser',
	'otherApps',
	'launchLink',
	'storeVersion',
	'scriptUpdates',
	'signIn',
	'payments',
];

/**
 * Shared by the location and tracking fields, for the present status as well as for the answer. A
 * status that is missing here could not be chosen, and its field would appear empty if it were the
 * current one.
 */
const permissionStatuses: readonly PermissionStatus[] = [
	'denied',
	'granted',
	'blocked',
	'limited',
	'unavailable',
];

const exampleMessage: PushMessage = {
	data: { link: 'tarvolin://flights/NYC/LAX' },
	notification: { title: 'Price drop', body: 'New York to Los Angeles is cheaper now.' },
};

/** The settings and events of the simulated phone. */
export function controls(device: Device, phone: Phone): readonly HTMLElement[] {
	const { settings, events, frame } = device;

	/** For settings that the app reads only when it starts. */
	const setAndRestart = (change: Parameters<typeof settings.set>[0]) => {
		// The order matters: the restart reloads the frame, and the app that starts there has to
		// find the new value. Once it runs, the whole panel is drawn again with it.
		settings.set(change);
		phone.restart();
	};

	// The order here is the order on the panel. The functions are declared below this return,
	// which works because function declarations are hoisted. A const in their place would not be
	// initialized yet.
	return [
		phoneGroup(),
		eventGroup(),
		messageGroup(),
		permissionGroup(),
		positionGroup(),
		serviceGroup(),
	];

	// System, tablet, colours, language and Google services restart the app, while the network,
	// app state, keyboard and other apps change under the running one. The keyboard's height is
	// typed as text: "300" becomes 300, and an empty field or "abc" becomes 0 instead of NaN.
	function phoneGroup() {
		return group(
			'Phone',
			choice('System', ['android', 'ios'], settings.get('platform'), (platform) =>
				setAndRestart({ platform }),
			),
			flag('Tablet', settings.get('isTablet'), (isTablet) => setAndRestart({ isTablet })),
			choice('Colours', ['browser', 'light', 'dark'], settings.get('colorScheme'), (colorScheme) =>
				setAndRestart({
					colorScheme,
					// The app ignores the system's dark mode unless this is enabled.
					remoteValues: { ...settings.get('remoteValues'), isDarkModeEnabled: true },
				}),
			),
			text('Language (a tag such as de-DE)', settings.get('locale'), (locale) =>
				setAndRestart({ locale }),
			),
			choice(
				'Network',
				['online', 'offline', 'unknown'],
				settings.get('connection'),
				(connection) => settings.set({ connection }),
			),
			choice('App', ['active', 'inactive', 'background'], settings.get('appState'), (appState) =>
				settings.set({ appState }),
			),
			text('Keyboard height', String(settings.get('keyboardHeight')), (height) =>
				settings.set({ keyboardHeight: Number(height) || 0 }),
			),
			flag('Google services', settings.get('isGMS'), (isGMS) => setAndRestart({ isGMS })),
			flag('Other apps for links', settings.get('hasOtherApps'), (hasOtherApps) =>
				settings.set({ hasOtherApps }),
			),
			button('Turn', () => phone.turn()),
			button('Restart the app', () => phone.restart()),
			button('Usual settings', () => {
				// Reset comes first, so that the app starts with the usual settings and the panel
				// then shows them.
				settings.reset();
				phone.restart();
			}),
		);
	}

	function eventGroup() {
		// Holds what was typed last, for both buttons that use it. It isn't a setting, so the
		// example returns when the panel is drawn again. Only "Start the app with it" stores the
		// link, as launchLink.
		let link = 'tarvolin://flights/NYC/LAX';
		const shortcuts = element('div');
		const drawShortcuts = () =>
			shortcuts.replaceChildren(
				...frame
					.getState()
					.quickActions.map((item) =>
						button(item.title, () => events.quickActionPressed.emit(item)),
					),
			);
		// The app may set its shortcuts at any time while it runs, so the buttons follow the
		// frame's state. The call after this one draws those that are already there.
		frame.subscribe(drawShortcuts);
		drawShortcuts();
		return group(
			'Events',
			text('Link', link, (value) => {
				link = value;
			}),
			button('Open the link', () => events.linkOpened.emit(link)),
			button('Start the app with it', () => setAndRestart({ launchLink: link })),
			button('Back button', () => events.backPressed.emit()),
			button('Screenshot', () => events.screenshotTaken.emit()),
			shortcuts,
		);
	}

	function messageGroup() {
		// The buttons read this variable when they are pressed, so one edit of the JSON serves
		// them all. Text that doesn't parse leaves the previous message in place.
		let message = exampleMessage;
		return group(
			'Push messages',
			json('Message', message, (value) => {
				// The cast checks nothing: any valid JSON is sent as the message, whatever its
				// shape.
				message = value as PushMessage;
			}),
			button('Arrives in front', () => events.pushDelivered.emit(message)),
			button('Arrives in the background', () => events.pushDeliveredInBackground.emit(message)),
			button('Is tapped', () => events.pushTapped.emit(message)),
			button('Starts the app', () => setAndRestart({ launchNotification: message })),
			button('New push token', () => events.pushTokenRefreshed.emit(`browser-${Date.now()}`)),
		);
	}

	// Each permission has two settings, the status it has now and the answer that a request will
	// get. Neither restarts the app, so a change of permission can be tried in the middle of a
	// visit.
	function permissionGroup() {
		return group(
			'Permissions',
			choice(
				'Notifications',
				['notDetermined', 'authorized', 'denied', 'provisional'],
				settings.get('pushPermission'),
				(pushPermission) => settings.set({ pushPermission }),
			),
			choice(
				'… answer when asked',
				['authorized', 'denied'],
				settings.get('pushAnswer'),
				(pushAnswer) => settings.set({ pushAnswer }),
			),
			choice(
				'Location',
				permissionStatuses,
				settings.get('locationPermission'),
				(locationPermission) => settings.set({ locationPermission }),
			),
			choice(
				'… answer when asked',
				permissionStatuses,
				settings.get('locationAnswer'),
				(locationAnswer) => settings.set({ locationAnswer }),
			),
			choice(
				'Tracking (iOS)',
				permissionStatuses,
				settings.get('trackingPermission'),
				(trackingPermission) => settings.set({ trackingPermission }),
			),
			choice(
				'… answer when asked',
				permissionStatuses,
				settings.get('trackingAnswer'),
				(trackingAnswer) => settings.set({ trackingAnswer }),
			),
		);
	}

	function positionGroup() {
		// The typed JSON is laid over the current position, so a single property is enough to
		// change it and the others keep their values. Removing a property from the text therefore
		// doesn't remove it from the setting.
		return group(
			'Position',
			json('Fix', settings.get('position'), (value) =>
				settings.set({
					position: Object.assign({}, settings.get('position'), value),
				}),
			),
			flag(
				'High accuracy mode (Android)',
				settings.get('isHighAccuracyLocationMode'),
				(isHighAccuracyLocationMode) => settings.set({ isHighAccuracyLocationMode }),
			),
		);
	}

	function serviceGroup() {
		// Unlike the position, the remote values are replaced as a whole: a key deleted from the
		// text is gone after the restart. Typing null gives an empty object.
		return group(
			'Services',
			json('Remote values', settings.get('remoteValues'), (value) =>
				setAndRestart({ remoteValues: Object.assign({}, value) }),
			),
			text('Version in the store', settings.get('storeVersion'), (storeVersion) =>
				settings.set({ storeVersion }),
			),
			choice('Script update', ['none', 'available'], settings.get('scriptUpdate'), (scriptUpdate) =>
				setAndRestart({ scriptUpdate }),
			),
			...failingServices.map((service) =>
				flag(`${service} fails`, settings.get('failing').includes(service), (fails) => {
					// Reads the list at the time of the click, because other checkboxes may have
					// changed it since the panel was drawn. With ["payments"], ticking signIn
					// gives ["payments", "signIn"], and unticking payments then leaves ["signIn"].
					// Filtering first also keeps a service from being listed twice.
					const others = settings.get('failing').filter((other) => other !== service);
					settings.set({ failing: fails ? [...others, service] : others });
				}),
			),
		);
	}
}
