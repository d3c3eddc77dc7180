/*
 * Ties the route names to their screens. The route types key the tables, and a screen's module is
 * imported inside a function instead of when this module loads.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { GameModalRoutes, GameOverlayRoutes } from './routes';

export const gameModalScreens: ScreenTable<GameModalRoutes> = {
	TarvGuesser: {
		screen: lazyScreen(async () => (await import('./ui/TarvGuesser')).TarvGuesser),
		options: { headerShown: false },
	},
};

export const gameOverlayScreens: ScreenTable<GameOverlayRoutes> = {
	TarvGuesserResultsPopup: {
		screen: lazyScreen(
			async () => (await import('./ui/TarvGuesserResultsPopup')).TarvGuesserResultsPopup,
		),
	},
};
