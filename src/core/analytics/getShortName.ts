import { ANALYTICS_SCREENS } from './ANALYTICS_SCREENS';

/** The form of a screen inside event names; a screen without a short form stands for itself. */
export function getShortName(screen = ''): string {
	return ANALYTICS_SCREENS[screen]?.shortName ?? screen;
}
