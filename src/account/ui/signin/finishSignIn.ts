import { StackActions } from '@react-navigation/native';
import { Config } from '@/core/config/Config';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { User } from '@/core/user/User';
import { LiveParam } from '@/navigation/LiveParam';
import { closeScreen, findRoute, isScreenOpen, navigationRef } from '@/navigation/navigation';
import type { InnerModalRoutes } from '@/navigation/RootRoutes';

/** Puts another small screen in the place of this one. */
export function replaceScreen<Name extends keyof InnerModalRoutes>(
	routeKey: string,
	name: Name,
	params: InnerModalRoutes[Name],
): void {
	const [place] = findRoute(navigationRef.getRootState(), routeKey);
	if (!place) return;
	navigationRef.dispatch({
		...StackActions.replace(name, params),
		source: routeKey,
		target: place.navigator.key,
	});
}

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
