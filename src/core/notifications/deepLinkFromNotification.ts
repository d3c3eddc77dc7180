import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { PushMessage } from '@/platform/contracts/PushMessage';
import { isBrazeNotification } from './isBrazeNotification';

/** The link that a tap on the notification opens, if it has one. */
export function deepLinkFromNotification(message: PushMessage): string | undefined {
	const brazeKey = DeviceProfile.isAndroid ? 'uri' : 'ab_uri';
	const link = message.data?.[isBrazeNotification(message) ? brazeKey : 'link'];
	return typeof link === 'string' && link ? link : undefined;
}
