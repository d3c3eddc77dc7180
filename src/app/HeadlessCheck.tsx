import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { AppTrackingTransparencyHelper } from '@/core/tracking/AppTrackingTransparencyHelper';
import { User } from '@/core/user/User';
import { launchProperties } from '@/platform/launchProperties';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { getTheme } from '@/ui/theme/getTheme';
import { App } from './App';
import { notificationViews } from './permissions/notificationViews';
import { openATTScreen } from './permissions/openATTScreen';

// The services know no screens; here they get their ways to the user.
Router.setUser(User);
InAppBrowser.setColors(() => ({
	controlColor: Colors.white,
	barColor: (getTheme() === 'dark' ? DarkColors : Colors).lightNavyTwo,
}));
AppTrackingTransparencyHelper.configure(openATTScreen);
// Also without a view to draw: the system may have started the app only to take a message.
NotificationHelper.configure(notificationViews);

export const HeadlessCheck = () => !launchProperties.isHeadless && <App />;
