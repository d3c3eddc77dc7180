import type { PushPermission } from '@/platform/contracts/PushMessaging';

/** What the screens and the popup that ask for push permission are given. */
export type NotificationPermissionParams = {
	/** Once denied, only the system settings can change it. */
	pushPermissionStatus: PushPermission;
	/** Absent: the screen's own title. */
	title?: string;
	onClose?: () => void;
};
