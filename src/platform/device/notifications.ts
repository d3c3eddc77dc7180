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
import { AppState, Platform } from 'react-native';
import type { PushMessage, PushPermission } from '../contracts/Notifications';
import { renewTimeZone } from './renewTimeZone';
import { isRestart } from './restarts';

/**
 * The sender's fields are in the trigger's payload on iOS, and in the received message on Android.
 */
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

/**
 * Read on first use, since iOS may report the tap that started the app only while the scripts load.
 * Android may have loaded them long before, for a silent message, so there "none" isn't final.
 */
export function getLaunchMessage(): PushMessage | null {
	if (launch === undefined || (launch === null && Platform.OS === 'android')) {
		launch = getLastNotificationResponse()?.notification ?? null;
	}
	return launch && !isRestart ? toPushMessage(launch) : null;
}

/**
 * Reports taps while the app runs. Skips the one that started the app, which the system repeats to
 * the first listener.
 */
export function onNotificationTapped(listener: (message: PushMessage) => void) {
	const subscription = addNotificationResponseReceivedListener(({ notification }) => {
		if (notification.request.identifier === launch?.request.identifier) return;
		// A tap arrives before the app is active again.
		renewTimeZone();
		listener(toPushMessage(notification));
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
	// Doesn't use the status: Android also reports "denied" before the user was asked.
	return canAskAgain ? 'notDetermined' : 'denied';
};

export const getPushPermission = async () => toPermission(await getPermissionsAsync());

/**
 * Only asks users who can still answer. Android leaves the app for a moment even without showing a
 * question, and since the app also asks when it is opened again, that would never end.
 */
export async function requestPushPermission(): Promise<PushPermission> {
	const permission = await getPushPermission();
	if (permission === 'authorized' || permission === 'denied') return permission;
	return toPermission(
		await requestPermissionsAsync({
			ios: { allowAlert: true, allowBadge: true, allowSound: true },
		}),
	);
}

const taskName = 'background-messages';

let handle: ((message: PushMessage) => Promise<void>) | undefined;

// Defined while the scripts load, since the system starts them without a screen for this task.
defineTask<{ readonly data?: Readonly<Record<string, unknown>> }>(taskName, async ({ data }) => {
	// Android also runs the task for a tap on a notification, without a message.
	if (data.data && AppState.currentState !== 'active') await handle?.({ data: data.data });
});

export function handleBackgroundMessages(handler: (message: PushMessage) => Promise<void>) {
	handle = handler;
	// Fails on phones without a push service, which get no such messages.
	registerTaskAsync(taskName).catch(() => {});
}
