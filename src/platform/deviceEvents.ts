import type { PushMessage } from './contracts/Notifications';
import type { QuickAction } from './contracts/QuickActions';
import { createSignal } from './createSignal';

/** What can happen to a phone at any moment. In the browser the device panel and tests make it happen. */
export const deviceEvents = {
	linkOpened: createSignal<string>(),
	dynamicLinkOpened: createSignal<string>(),
	pushDelivered: createSignal<PushMessage>(),
	pushDeliveredInBackground: createSignal<PushMessage>(),
	pushTapped: createSignal<PushMessage>(),
	pushTokenRefreshed: createSignal<string>(),
	quickActionPressed: createSignal<QuickAction>(),
	screenshotTaken: createSignal<void>(),
	backPressed: createSignal<void>(),
};
