import { registerTaskAsync } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { PushMessage } from '../contracts/PushMessage';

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
