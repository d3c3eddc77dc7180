import {
	addNotificationResponseReceivedListener,
	getLastNotificationResponse,
	getPermissionsAsync,
	IosAuthorizationStatus,
	type Notification,
	type NotificationPermissionsStatus,
	registerTaskAsync,
	requestPermissionsAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { PushMessage, PushPermission } from '../contracts/Notifications';
import { isRestart } from '../restarts';

/** iOS keeps the sender's own fields beside the system's, Android in the message that was received. */
export function toPushMessage({ request: { content, trigger } }: Notification): PushMessage {
	const received =
		trigger && 'payload' in trigger
			? trigger.payload
			: trigger && 'remoteMessage' in trigger
				? trigger.remoteMessage?.data
				: undefined;
	return {
		data: { ...content.data, ...received },
		notification: { title: content.title ?? '', body: content.body ?? '' },
	};
}

let launch: Notification | null | undefined;

/** Read when it is first asked for: iOS may tell the tap that started the app only while the scripts load. */
function getLaunch() {
	if (launch === undefined) launch = getLastNotificationResponse()?.notification ?? null;
	return launch;
}

export function getLaunchMessage(): PushMessage | null {
	const notification = getLaunch();
	return notification && !isRestart ? toPushMessage(notification) : null;
}

/** Taps while the app runs: the system repeats the one that started the app to the first listener. */
export function onNotificationTapped(listener: (message: PushMessage) => void) {
	const subscription = addNotificationResponseReceivedListener(({ notification }) => {
		if (notification.request.identifier !== getLaunch()?.request.identifier) {
			listener(toPushMessage(notification));
		}
	});
	return () => subscription.remove();
}

const toPermission = ({
	ios,
	granted,
	canAskAgain,
}: NotificationPermissionsStatus): PushPermission => {
	if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional';
	if (granted) return 'authorized';
	// Not by its status: Android calls "denied" also what nobody has been asked yet.
	return canAskAgain ? 'notDetermined' : 'denied';
};

export const getPushPermission = async () => toPermission(await getPermissionsAsync());

export const requestPushPermission = async () =>
	toPermission(
		await requestPermissionsAsync({
			ios: { allowAlert: true, allowBadge: true, allowSound: true },
		}),
	);

const taskName = 'background-messages';

let handle: ((message: PushMessage) => Promise<void>) | undefined;

// The system starts the scripts without a screen for it, so that the task has to exist as soon as they have loaded.
defineTask<{ readonly data?: Readonly<Record<string, unknown>> }>(taskName, async ({ data }) => {
	// Android also runs it for a tap on a notification, which brings no message.
	if (data.data && AppState.currentState !== 'active') await handle?.({ data: data.data });
});

export function handleBackgroundMessages(handler: (message: PushMessage) => Promise<void>) {
	handle = handler;
	// Phones without a push service can't register it, and get no such messages either.
	registerTaskAsync(taskName).catch(() => {});
}
