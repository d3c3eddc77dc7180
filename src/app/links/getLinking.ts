import { CommonActions, type InitialState } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { avoidGMS } from '@/core/device/avoidGMS';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { navigationRef } from '@/navigation/navigation';
import type { PushMessage } from '@/platform/contracts/Notifications';
import { customerEngagement } from '@/platform/customerEngagement';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { links } from '@/platform/links';
import { isRestart } from '@/platform/restarts';
import { whenTabsAreOpen } from '../navigators/whenTabsAreOpen';
import { endOnboarding, useOpening } from '../start/useOpening';
import { getStateFromPath } from './getStateFromPath';
import { handleDeeplinkSideEffects } from './handleDeeplinkSideEffects';
import { followOwnLinks, getLaunchLink, isForeign, isLink, pathInApp } from './ownLinks';

/**
 * The way of all links into the app. The navigation container gets no `linking` of its own: in browsers
 * it would write the screens' parameters into the address bar and take links from nowhere else.
 */
export function getLinking(showPromotion: (code: string) => void) {
	/** Does what else there is to a link, and gives the screens that it asks for. */
	const follow = (link: string): InitialState | undefined => {
		if (!isLink(link)) throw new Error('Not a link');
		AnalyticsHelper.addDeeplinkEvent(link, Router.requestMainWebsite);
		const path = pathInApp(link);
		// The long form of a short link arrives by itself, and links of others mean nothing here.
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
		/** What the app shows first when a link opened it; asked once, after the settings have loaded. */
		async getInitialState(): Promise<InitialState | undefined> {
			// A link whose screen has failed would lead back to it for ever.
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

		/** Opens the links that reach the running app. Returns the function that ends it. */
		subscribe(): () => void {
			const stops = [links.onUrl(open), followOwnLinks(open)];
			if (!avoidGMS()) stops.push(dynamicLinks.onUrl(open));
			if (DeviceProfile.isAndroid) {
				// Elsewhere the notification service opens them.
				stops.push(AnalyticsHelper.onNotificationOpenedApp((message) => open(ownLinkOf(message))));
			}
			return () => {
				for (const stop of stops) stop();
			};
		},
	};
}

/** Whoever follows a link wants to see what it shows, also a link that the engagement service opens by itself. */
async function skipOnboarding(link?: string) {
	if (!LocalDataStorage.shouldShowOnboarding()) return;
	if (link || (await customerEngagement.getInitialUrl())) LocalDataStorage.finishOnboarding();
}

/** Each is asked only when those before it know nothing. */
const sources: (() => Promise<unknown>)[] = [
	async () => (avoidGMS() ? null : dynamicLinks.getInitialUrl()),
	links.getInitialUrl,
	async () => ownLinkOf(await AnalyticsHelper.getInitialNotification()),
	async () => getLaunchLink(),
];

/** Of a tapped notification. It may lead to another site: the browser opens that. */
function ownLinkOf(message: PushMessage | null): unknown {
	const link = message?.data?.link;
	if (typeof link !== 'string' || !isForeign(link)) return link;
	links.open(link).catch((error) => AnalyticsHelper.handleError('getLinking/openLink', error));
	return undefined;
}

/** The link that opened the app: a resolved short one, the system's, or that of a tapped notification. */
async function getInitialURL(): Promise<string | undefined> {
	for (const find of sources) {
		try {
			const link = await find();
			if (link && typeof link === 'string') return link;
		} catch (error) {
			AnalyticsHelper.handleError('getLinking/getInitialURL', error);
		}
	}
	return undefined;
}

/** Goes from whatever is open to the screens of a link. */
export function openState({ routes }: InitialState): void {
	const target = routes.at(-1);
	if (!target) return;
	// Whoever follows a link wants to see what it shows.
	if (useOpening.getState().isOnboarding) endOnboarding();
	whenTabsAreOpen(() => {
		const { name, params } = target;
		// There is one tab bar: what lies above it closes.
		navigationRef.dispatch(CommonActions.navigate(name, params, { pop: name === 'Tab' }));
	});
}
