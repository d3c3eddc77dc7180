import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { GameModalRoutes, GameOverlayRoutes } from './routes';

export const gameModalScreens: ScreenTable<GameModalRoutes> = {
	TarvGuesser: { screen: PlaceholderScreen },
};

export const gameOverlayScreens: ScreenTable<GameOverlayRoutes> = {
	TarvGuesserResultsPopup: { screen: PlaceholderScreen },
};
