import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { topTabs } from '@/ui/theme/navigationOptions';
import type { RewardsModalRoutes, RewardsRoutes } from './routes';

const rewardsScreens: ScreenTable<RewardsRoutes> = {
	Summary: { screen: PlaceholderScreen },
	Statistics: { screen: PlaceholderScreen },
	Bookings: { screen: PlaceholderScreen },
};

const RewardsTabs = createMaterialTopTabNavigator({
	...topTabs,
	screens: rewardsScreens,
}).getComponent();

export const rewardsModalScreens: ScreenTable<RewardsModalRoutes> = {
	Rewards: { screen: RewardsTabs, options: { title: LocalizedStrings.rewards.title } },
	RewardsLanding: { screen: PlaceholderScreen },
	TikTokViews: { screen: PlaceholderScreen },
	TikTokLanding: { screen: PlaceholderScreen },
	TikTokFallback: { screen: PlaceholderScreen },
};
