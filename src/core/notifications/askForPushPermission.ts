import { Config } from '@/core/config/Config';
import { avoidGMS } from '@/core/device/avoidGMS';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PushPermission } from '@/platform/contracts/PushMessaging';
import { messaging } from './messaging';
import type { NotificationPermissionParams } from './NotificationPermissionParams';
import { notificationViews } from './notificationViews';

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
	if (variant === 'popup') {
		views?.showPermissionPopup(params);
	} else {
		views?.openPermissionScreen(
			variant === 'color' ? 'NotificationPermissionColor' : 'NotificationPermission',
			params,
		);
	}
}

function offerHomeAirport(): void {
	const hasHomeAirport = Boolean(LocalDataStorage.getUserPreferences()?.airport);
	if (!hasHomeAirport && Config.getBooleanValue('isShowHomeAirportPopupForNonAuthEnabled')) {
		notificationViews()?.openHomeAirport();
	}
}
