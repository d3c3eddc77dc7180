import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { RewardsModalRoutes, RewardsRoutes } from './routes';

export const rewardsScreens: ScreenTable<RewardsRoutes> = {
	Summary: { screen: PlaceholderScreen },
	Statistics: { screen: PlaceholderScreen },
	Bookings: { screen: PlaceholderScreen },
};

export const rewardsModalScreens: ScreenTable<RewardsModalRoutes> = {
	RewardsLanding: { screen: PlaceholderScreen },
	TikTokViews: { screen: PlaceholderScreen },
	TikTokLanding: { screen: PlaceholderScreen },
	TikTokFallback: { screen: PlaceholderScreen },
};
