import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { EmptyHeaderOptions } from '@/ui/theme/navigationOptions';
import type { GameModalRoutes, GameOverlayRoutes } from './routes';

export const gameModalScreens: ScreenTable<GameModalRoutes> = {
	TarvGuesser: {
		screen: lazyScreen(async () => (await import('./ui/TarvGuesser')).TarvGuesser),
		options: { ...EmptyHeaderOptions, headerShown: false },
	},
};

export const gameOverlayScreens: ScreenTable<GameOverlayRoutes> = {
	TarvGuesserResultsPopup: {
		screen: lazyScreen(
			async () => (await import('./ui/TarvGuesserResultsPopup')).TarvGuesserResultsPopup,
		),
	},
};
