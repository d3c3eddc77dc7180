import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { PushMessage } from '@/platform/contracts/PushMessage';

/** Sent by the marketing service, not by the backend. */
export function isBrazeNotification({ data = {} }: PushMessage): boolean {
	const mark = DeviceProfile.isAndroid ? data.a : Object(data.ab).c;
	return mark !== undefined && mark !== null;
}
