import { Config } from '@/core/config/Config';
import { avoidGMS } from '@/core/device/avoidGMS';
import { reportError } from '@/core/errors';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PushPermission } from '@/platform/contracts/Notifications';
import { localNotifications } from '@/platform/localNotifications';
import { messaging } from './messaging';

/** What the screens and the popup that ask for push permission are given. */
export type NotificationPermissionParams = {
	/** Once denied, only the system settings can change it. */
	pushPermissionStatus: PushPermission;
	/** Absent: the screen's own title. */
	title?: string;
	onClose?: () => void;
};

/** How push messages, their links and their questions reach the screen. */
export type NotificationViews = {
	showInfo(title: string, text: string): void;
	showOkCancel(
		title: string,
		text: string,
		answers: { okButtonTitle: string; okAction: () => void },
	): void;
	showPermissionPopup(params: NotificationPermissionParams): void;
	openPermissionScreen(
		screen: 'NotificationPermission' | 'NotificationPermissionColor',
		params: NotificationPermissionParams,
	): void;
	openLink(link: string): Promise<void>;
	openHomeAirport(): void;
};

let views: NotificationViews | undefined;

export function setNotificationViews(given: NotificationViews): void {
	views = given;
}

/** Absent while the app runs without a screen, only to take a message. */
export function notificationViews(): NotificationViews | undefined {
	return views;
}

/** Lets the system ask for permission to notify; nobody waits for the answer. */
export function requestPushPermission(): void {
	localNotifications
		.requestPermission()
		.catch((error) => reportError('requestPushPermission', error));
}

/** The moments at which the app may ask whether it can notify. */
export type PushPermissionSource =
	| 'close_onboarding'
	| 'close_signup'
	| 'add_favorite'
	| 'close_tarvguesser'
	| 'open_flights'
	| 'open_favorites';

/** Asks for push permission, unless the user has given it or doesn't want to be asked. */
export async function askForPushPermission(source: PushPermissionSource): Promise<void> {
	if (avoidGMS()) return;
	const isOnboarding = source === 'close_onboarding';
	if (isOnboarding && !Config.getBooleanValue('isNotificationPermissionOnboardingFlowEnabled')) {
		offerHomeAirport();
		return;
	}
	const status = await messaging()
		.getPermission()
		.catch(() => undefined);
	if (!status) return;
	if (shouldAsk(source, status)) {
		show(source, {
			pushPermissionStatus: status,
			title:
				source === 'close_tarvguesser'
					? LocalizedStrings.tarvguesser.pushNotificationPromptTitle
					: undefined,
			onClose: isOnboarding ? offerHomeAirport : undefined,
		});
	} else if (isOnboarding) {
		offerHomeAirport();
	}
}

/** Who once closed the question isn't asked again, except after tracking a price: that needs messages. */
function shouldAsk(source: PushPermissionSource, status: PushPermission): boolean {
	const isDismissed = source !== 'add_favorite' && LocalDataStorage.getPushNotificationDismiss();
	return !isDismissed && status !== 'authorized';
}

function show(source: PushPermissionSource, params: NotificationPermissionParams): void {
	const variant =
		source === 'add_favorite'
			? Config.getNotificationPermissionFavoriteVariant()
			: Config.getNotificationPermissionVariant();
	const views = notificationViews();
	const screen = screenOf(variant);
	if (screen) views?.openPermissionScreen(screen, params);
	else views?.showPermissionPopup(params);
}

/** A popup needs none. */
function screenOf(variant: string) {
	if (variant === 'popup') return;
	return variant === 'color' ? 'NotificationPermissionColor' : 'NotificationPermission';
}

/** The screen that will probably ask for push permission, for those who load it ahead. */
export const nextPermissionScreen = () =>
	LocalDataStorage.getPushNotificationDismiss()
		? undefined
		: screenOf(Config.getNotificationPermissionVariant());

function offerHomeAirport(): void {
	const hasHomeAirport = Boolean(LocalDataStorage.getUserPreferences()?.airport);
	if (!hasHomeAirport && Config.getBooleanValue('isShowHomeAirportPopupForNonAuthEnabled')) {
		notificationViews()?.openHomeAirport();
	}
}
