import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import type { NotificationViews } from '@/core/notifications/askForPushPermission';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { AppTrackingTransparencyHelper } from '@/core/tracking/AppTrackingTransparencyHelper';
import { User } from '@/core/user/User';
import { LiveParam } from '@/navigation/LiveParam';
import { launchProperties } from '@/platform/device/launchProperties';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Colors } from '@/ui/theme/Colors';
import { getTheme, Roles } from '@/ui/theme/theme';
import { App } from './App';
import { openLink } from './links/ownLinks';
import { openInnerModal } from './navigators/whenTabsAreOpen';
import { NotificationPermissionPopup } from './permissions/NotificationPermissionPopup';

/** The popups and screens of `NotificationHelper`. */
const notificationViews: NotificationViews = {
	showInfo: AlertHelper.showInfo,
	showOkCancel: AlertHelper.showOkCancel,
	showPermissionPopup: ({ pushPermissionStatus, title }) =>
		AlertHelper.showCustom(
			<NotificationPermissionPopup pushPermissionStatus={pushPermissionStatus} title={title} />,
			'bottom',
		),
	openPermissionScreen: (screen, question) =>
		openInnerModal(screen, { question: new LiveParam(question) }),
	openLink,
	openHomeAirport: () => openInnerModal('HomeAirport', undefined),
};

/**
 * Services in `core` can't import screens or colours, nor each other in a cycle, so connect them
 * here.
 */
function connectServices() {
	Router.setUser(User);
	InAppBrowser.setColors(() => ({
		controlColor: Colors.white,
		barColor: Roles[getTheme()].headerBar,
	}));
	AppTrackingTransparencyHelper.configure((screen, { onClose }) =>
		openInnerModal(screen, { onClose: new LiveParam(onClose) }),
	);
	NotificationHelper.configure(notificationViews);
}

// Needed without a view, too: the system may start the app only to handle a push message.
connectServices();

export const HeadlessCheck = () => !launchProperties.isHeadless && <App />;
