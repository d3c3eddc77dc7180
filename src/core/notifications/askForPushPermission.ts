import { Config } from '@/core/config/Config';
import { avoidGMS } from '@/core/device/avoidGMS';
import { reportError } from '@/core/errors';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PushPermission } from '@/platform/contracts/Notifications';
import { localNotifications } from '@/platform/device/localNotifications';
import { messaging } from './messaging';

/** Parameters of the screens and the popup that ask for push permission. */
export type NotificationPermissionParams = {
	/** Once denied, the permission can only be changed in the system settings. */
	pushPermissionStatus: PushPermission;
	/** Replaces the screen's default title. */
	title?: string;
	onClose?: () => void;
};

/** How notifications open links, messages and permission screens. */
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

/** Undefined while the app runs without a screen, only to receive a message. */
export function notificationViews(): NotificationViews | undefined {
	return views;
}

/** Shows the system's permission prompt. Not awaited. */
export function requestPushPermission(): void {
	localNotifications
		.requestPermission()
		.catch((error) => reportError('requestPushPermission', error));
}

/** The places from which the app may ask for push permission. */
export type PushPermissionSource =
	| 'close_onboarding'
	| 'close_signup'
	| 'add_favorite'
	| 'close_tarvguesser'
	| 'open_flights'
	| 'open_favorites';

/** Asks for push permission, unless the user has granted it or dismissed the question. */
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

/**
 * A user who dismissed the question is only asked again after tracking a price, which needs
 * messages.
 */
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

/** The popup variant has no screen. */
function screenOf(variant: string) {
	if (variant === 'popup') return;
	return variant === 'color' ? 'NotificationPermissionColor' : 'NotificationPermission';
}

/** The screen that will probably ask for push permission, so that callers can preload it. */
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
