/*
 * Hands the core services what they need from the layers above them: the user, the colours and the
 * screens that ask for permissions. The dependencies thus point one way, from here to the
 * services.
 */
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { AppTrackingTransparencyHelper } from '@/core/tracking/AppTrackingTransparencyHelper';
import { User } from '@/core/user/User';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { getTheme } from '@/ui/theme/getTheme';
import { notificationViews } from '../permissions/notificationViews';
import { openATTScreen } from '../permissions/openATTScreen';

/** The services know neither screens nor colours, nor each other where that would be a circle. */
export function connectServices(): void {
	Router.setUser(User);
	// A function instead of fixed values, so that each call reads the theme of that moment.
	InAppBrowser.setColors(() => ({
		controlColor: Colors.white,
		barColor: (getTheme() === 'dark' ? DarkColors : Colors).lightNavyTwo,
	}));
	AppTrackingTransparencyHelper.configure(openATTScreen);
	NotificationHelper.configure(notificationViews);
}
