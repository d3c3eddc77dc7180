import { Config } from '@/core/config/Config';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { User } from '@/core/user/User';
import { LiveParam } from '@/navigation/LiveParam';
import { closeScreen, isScreenOpen, replaceScreen } from '@/navigation/navigation';

const hasNoAirport = () =>
	!User.getPreferences()?.airport &&
	Config.getBooleanValue('isShowHomeAirportPopupAfterSignInEnabled');

/**
 * What follows a sign-in, and its end without one. The screen on which that happened gives the key of its
 * route: it closes, or gives way to the question for the home airport. `onClose` runs when nothing is left to do.
 */
export function finishSignIn(routeKey: string, onClose = () => {}): void {
	const isActivated = User.isActivated();
	if (isActivated) {
		ConfigUpdateHelper.refresh().then(() => User.updateBrazeID(false));
		User.updateUserInfo();
	}
	// Left while the backend took its time.
	if (!isScreenOpen(routeKey)) return;
	if (isActivated && hasNoAirport()) {
		replaceScreen(routeKey, 'HomeAirport', { onClose: new LiveParam(onClose) });
	} else {
		closeScreen(routeKey);
		onClose();
	}
}
