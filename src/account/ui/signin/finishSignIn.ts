import { Config } from '@/core/config/Config';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { User } from '@/core/user/User';
import { LiveParam } from '@/navigation/LiveParam';
import { closeScreen, isScreenOpen, replaceScreen } from '@/navigation/navigation';

const hasNoAirport = () =>
	!User.getPreferences()?.airport &&
	Config.getBooleanValue('isShowHomeAirportPopupAfterSignInEnabled');

/**
 * Finishes a sign-in, also one that the user gave up. The screen with the given route key closes,
 * or is replaced by the question for the home airport. `onClose` runs after the last step.
 */
export function finishSignIn(routeKey: string, onClose = () => {}): void {
	const isActivated = User.isActivated();
	if (isActivated) {
		ConfigUpdateHelper.refresh().then(() => User.updateBrazeID(false));
		User.updateUserInfo();
	}
	// The user has closed the screen while the request was pending.
	if (!isScreenOpen(routeKey)) return;
	if (isActivated && hasNoAirport()) {
		replaceScreen(routeKey, 'HomeAirport', { onClose: new LiveParam(onClose) });
	} else {
		closeScreen(routeKey);
		onClose();
	}
}
