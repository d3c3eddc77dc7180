/*
 * Reports a screen view; a screen missing from ANALYTICS_SCREENS goes out under its own name and
 * without a group.
 */
import { ANALYTICS_SCREENS } from './ANALYTICS_SCREENS';
import { firebase } from './firebase';
import { addToLogStash } from './logs';

export function addShowScreenEvent(screen: string): void {
	firebase().analytics.logEvent('screen_view', {
		screen_class: screen,
		screen_name: ANALYTICS_SCREENS[screen]?.name ?? screen,
		content_group: ANALYTICS_SCREENS[screen]?.contentGroup,
	});
	addToLogStash(screen);
}
