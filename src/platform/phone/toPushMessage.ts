import type { Notification } from 'expo-notifications';
import type { PushMessage } from '../contracts/PushMessage';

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
