import type { NotificationPermissionParams } from './NotificationPermissionParams';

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
