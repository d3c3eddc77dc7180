/*
 * Connects the notification code to the app's popups, modal screens and links, so that code needs
 * no import of them. Screens get their question as a route param, while the bottom popup gets
 * plain props.
 */
import type { NotificationViews } from '@/core/notifications/askForPushPermission';
import { LiveParam } from '@/navigation/LiveParam';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { openLink } from '../links/ownLinks';
import { openInnerModal } from '../navigators/openInnerModal';
import { NotificationPermissionPopup } from './NotificationPermissionPopup';

/** What `NotificationHelper` shows; the entry point hands it over. */
export const notificationViews: NotificationViews = {
	showInfo: AlertHelper.showInfo,
	showOkCancel: AlertHelper.showOkCancel,
	showPermissionPopup: ({ pushPermissionStatus, title }) =>
		AlertHelper.showCustom(
			<NotificationPermissionPopup pushPermissionStatus={pushPermissionStatus} title={title} />,
			'bottom',
		),
	// The question can carry a function such as `onClose`, so it travels inside a `LiveParam`.
	openPermissionScreen: (screen, question) =>
		openInnerModal(screen, { question: new LiveParam(question) }),
	openLink,
	openHomeAirport: () => openInnerModal('HomeAirport', undefined),
};
