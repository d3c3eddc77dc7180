import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { topTabs } from '@/ui/theme/navigationOptions';
import type { CreatorRoutes, RewardsModalRoutes, RewardsRoutes } from './routes';
import {
	getTikTokFallbackNavigationOptionsModal,
	getTikTokLandingNavigationOptions,
	TikTokViewsTabNavigationOptionsModal,
} from './ui/creator/creatorHeaders';

const TikTokLanding = lazyScreen(
	async () => (await import('./ui/creator/TikTokLanding')).TikTokLanding,
);
const TikTokViewsSummary = lazyScreen(
	async () => (await import('./ui/creator/TikTokViewsSummary')).TikTokViewsSummary,
);
const TikTokVideos = lazyScreen(
	async () => (await import('./ui/creator/TikTokVideos')).TikTokVideos,
);
const TikTokFallback = lazyScreen(
	async () => (await import('./ui/creator/TikTokFallback')).TikTokFallback,
);

const rewardsScreens: ScreenTable<RewardsRoutes> = {
	Summary: { screen: PlaceholderScreen },
	Statistics: { screen: PlaceholderScreen },
	Bookings: { screen: PlaceholderScreen },
};

const RewardsTabs = createMaterialTopTabNavigator({
	...topTabs,
	screens: rewardsScreens,
}).getComponent();

const creatorScreens: ScreenTable<CreatorRoutes> = {
	TikTokSummary: {
		screen: TikTokViewsSummary,
		options: { title: LocalizedStrings.profile.tiktok.summary.title },
	},
	TikTokVideos: {
		screen: TikTokVideos,
		options: { title: LocalizedStrings.profile.tiktok.videos.title },
	},
};

const TikTokNavigator = createMaterialTopTabNavigator({
	...topTabs,
	screens: creatorScreens,
}).getComponent();

export const rewardsModalScreens: ScreenTable<RewardsModalRoutes> = {
	Rewards: { screen: RewardsTabs, options: { title: LocalizedStrings.rewards.title } },
	RewardsLanding: { screen: PlaceholderScreen },
	TikTokViews: { screen: TikTokNavigator, options: TikTokViewsTabNavigationOptionsModal },
	TikTokLanding: { screen: TikTokLanding, options: getTikTokLandingNavigationOptions },
	TikTokFallback: { screen: TikTokFallback, options: getTikTokFallbackNavigationOptionsModal },
};
