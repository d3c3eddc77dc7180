import type { PushMessage } from '../contracts/Notifications';
import type { QuickAction } from '../contracts/QuickActions';
import { createSignal } from '../createSignal';

/**
 * Events that can happen to a phone at any time. In browsers, the device panel and tests trigger
 * them.
 */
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
