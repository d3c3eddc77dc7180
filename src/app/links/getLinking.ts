import { CommonActions, type InitialState } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { avoidGMS } from '@/core/device/avoidGMS';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { resetApplicationBadgeNumber } from '@/core/notifications/didTapNotification';
import { addNotificationAnalytics } from '@/core/notifications/notificationContents';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { navigationRef } from '@/navigation/navigation';
import type { PushMessage } from '@/platform/contracts/Notifications';
import { isRestart } from '@/platform/device/restarts';
import { links } from '@/platform/links/links';
import { customerEngagement } from '@/platform/services/customerEngagement';
import { dynamicLinks } from '@/platform/services/dynamicLinks';
import { whenTabsAreOpen } from '../navigators/whenTabsAreOpen';
import { endOnboarding, useOpening } from '../start/useOpening';
import { getStateFromPath } from './getStateFromPath';
import { handleDeeplinkSideEffects } from './handleDeeplinkSideEffects';
import { followOwnLinks, getLaunchLink, isLink, pathInApp, repairLink } from './ownLinks';

/**
 * Handles all links that open in the app. The navigation container doesn't use its own `linking`:
 * in browsers it would write the screens' parameters to the address bar, and read links only from
 * there.
 */
export function getLinking(showPromotion: (code: string) => void) {
	/** Runs the side effects of a link and returns the screens to open. */
	const follow = (received: string): InitialState | undefined => {
		if (!isLink(received)) throw new Error('Not a link');
		const link = repairLink(received);
		AnalyticsHelper.addDeeplinkEvent(link, Router.requestMainWebsite);
		const path = pathInApp(link);
		// Ignore links of other sites.
		if (path === undefined || !handleDeeplinkSideEffects(link, showPromotion)) return undefined;
		return getStateFromPath(path);
	};

	const open = (link: unknown) => {
		if (!link || typeof link !== 'string') return;
		try {
			const state = follow(link);
			if (state) openState(state);
		} catch (error) {
			AnalyticsHelper.handleError('getLinking/subscribe', error);
		}
	};

	return {
		/**
		 * The screens to start with if a link opened the app. Called once, after the settings have
		 * loaded.
		 */
		async getInitialState(): Promise<InitialState | undefined> {
			// After a crash, the same link could open the failed screen again and again.
			if (isRestart) return undefined;
			try {
				const link = await getInitialURL();
				await skipOnboarding(link);
				return link ? follow(link) : undefined;
			} catch (error) {
				AnalyticsHelper.handleError('getLinking/getInitialState', error);
				return undefined;
			}
		},

		/** Opens links while the app is running. Returns an unsubscribe function. */
		subscribe(): () => void {
			const stops = [links.onUrl(open), followOwnLinks((link) => open(keepForApp(link)))];
			if (!avoidGMS()) stops.push(dynamicLinks.onUrl(open));
			if (DeviceProfile.isAndroid) {
				// On other platforms the notification service opens them.
				stops.push(AnalyticsHelper.onNotificationOpenedApp((message) => open(ownLinkOf(message))));
			}
			return () => {
				for (const stop of stops) stop();
			};
		},
	};
}

/** Skips the onboarding if a link opened the app, even through the engagement service. */
async function skipOnboarding(link?: string) {
	if (!LocalDataStorage.shouldShowOnboarding()) return;
	if (link || (await customerEngagement.getInitialUrl())) LocalDataStorage.finishOnboarding();
}

/** Asked in this order until one of them has a link. */
const sources: (() => Promise<unknown>)[] = [
	async () => (avoidGMS() ? null : dynamicLinks.getInitialUrl()),
	links.getInitialUrl,
	async () => ownLinkOf(await AnalyticsHelper.getInitialNotification()),
	async () => keepForApp(getLaunchLink()),
];

/** Counts the tap on a notification and returns its link if it is for the app. */
function ownLinkOf(message: PushMessage | null): unknown {
	if (!message) return undefined;
	addNotificationAnalytics(message, 'tap');
	resetApplicationBadgeNumber();
	return keepForApp(message.data?.link);
}

/**
 * Returns the link of a notification if the app can follow it. Other sites and pages that only the
 * web site has open in the browser instead.
 */
function keepForApp(link: unknown): unknown {
	if (typeof link !== 'string' || !isForBrowser(link)) return link;
	links.open(link).catch((error) => AnalyticsHelper.handleError('getLinking/openLink', error));
	return undefined;
}

function isForBrowser(link: string): boolean {
	const path = pathInApp(link);
	if (path === undefined) return isLink(link);
	// Codes and promotions have no screen of their own, and the front page is the app itself.
	const isPage = /^https?:/i.test(link) && /^(?!activate\/|me\/)\w/i.test(path);
	return isPage && !getStateFromPath(path);
}

/**
 * The link that opened the app: a resolved short link, a link from the system, or one from a
 * notification.
 */
async function getInitialURL(): Promise<string | undefined> {
	for (const find of sources) {
		try {
			const link = await find();
			if (link && typeof link === 'string') return link;
		} catch (error) {
			AnalyticsHelper.handleError('getInitialURL', error);
		}
	}
	return undefined;
}

/** Opens the screens of a link from any state of the app. */
export function openState({ routes }: InitialState): void {
	const target = routes.at(-1);
	if (!target) return;
	// The link's screen is more important than the onboarding.
	if (useOpening.getState().isOnboarding) endOnboarding();
	whenTabsAreOpen(() => {
		const { name, params } = target;
		// There is only one tab bar, so close the screens above it.
		navigationRef.dispatch(CommonActions.navigate(name, params, { pop: name === 'Tab' }));
	});
}
