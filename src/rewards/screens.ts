/*
 * Builds the navigators for rewards and for the creator's dashboard, and exports one table of
 * modal screens that contains them. Screens are wrapped in loaders, so their modules are imported
 * when a loader runs and not together with this table. The route types set which names each table
 * must have. Signing in or out swaps the content of the rewards navigator, while the dashboard has
 * the same tabs for everyone.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useUserAuth } from '@/contexts/session';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import { topTabs } from '@/ui/theme/navigationOptions';
import type { CreatorRoutes, RewardsModalRoutes, RewardsRoutes } from './routes';
import {
	getTikTokFallbackNavigationOptionsModal,
	getTikTokLandingNavigationOptions,
	TikTokViewsTabNavigationOptionsModal,
} from './ui/creator/creatorHeaders';
import {
	RewardsLandingNavigationOptionsModal,
	RewardsTabNavigationOptionsModal,
} from './ui/rewardsHeaders';

/**
 * `import()` gives the whole module, so the loader picks the named export from it. This screen is
 * used twice: inside the rewards tabs for signed-out users, and as a modal of its own.
 */
const RewardsLanding = lazyScreen(
	async () => (await import('./ui/landing/RewardsLanding')).RewardsLanding,
);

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

const RewardsSummary = lazyScreen(
	async () => (await import('./ui/summary/RewardsSummary')).RewardsSummary,
);

const RewardsStatistics = lazyScreen(
	async () => (await import('./ui/statistics/RewardsStatistics')).RewardsStatistics,
);
const RewardsBookingsTab = lazyScreen(
	async () => (await import('./ui/history/RewardsBookingsTab')).RewardsBookingsTab,
);

/**
 * The order of the keys is the order of the tabs. Titles are read once, when this module loads.
 */
const rewardsScreens: ScreenTable<RewardsRoutes> = {
	Summary: { screen: RewardsSummary, options: { title: LocalizedStrings.rewards.summary } },
	Statistics: {
		screen: RewardsStatistics,
		options: { title: LocalizedStrings.rewards.statistics },
	},
	Bookings: { screen: RewardsBookingsTab, options: { title: LocalizedStrings.rewards.bookings } },
};

/**
 * The navigator calls these two as hooks while it renders, so it follows a change of the session
 * by itself.
 */
const useIsSignedIn = () => useUserAuth().isLoggedIn;
/**
 * Defined as the exact opposite, so that one group is present at any time. With neither, the
 * navigator would have no screen to show and would fail.
 */
const useIsSignedOut = () => !useIsSignedIn();

/** The landing page replaces the tabs for users who aren't signed in. */
const RewardsTab = createMaterialTopTabNavigator({
	...topTabs,
	groups: {
		SignedIn: { if: useIsSignedIn, screens: rewardsScreens },
		SignedOut: {
			if: useIsSignedOut,
			screenOptions: { swipeEnabled: false, tabBarStyle: { display: 'none' } },
			screens: { RewardsLanding },
		},
	},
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

/**
 * `getComponent` turns the static configuration into a component, which can then be nested as a
 * screen in the table below.
 */
const TikTokNavigator = createMaterialTopTabNavigator({
	...topTabs,
	screens: creatorScreens,
}).getComponent();

/**
 * Some options are objects and others come from functions, by the names of the imports; both kinds
 * are passed on unchanged to the navigator that uses this table.
 */
export const rewardsModalScreens: ScreenTable<RewardsModalRoutes> = {
	Rewards: { screen: RewardsTab, options: RewardsTabNavigationOptionsModal },
	RewardsLanding: { screen: RewardsLanding, options: RewardsLandingNavigationOptionsModal },
	TikTokViews: { screen: TikTokNavigator, options: TikTokViewsTabNavigationOptionsModal },
	TikTokLanding: { screen: TikTokLanding, options: getTikTokLandingNavigationOptions },
	TikTokFallback: { screen: TikTokFallback, options: getTikTokFallbackNavigationOptionsModal },
};
