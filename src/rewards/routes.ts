import type { NavigatorScreenParams } from '@react-navigation/native';

/** The top tabs of the rewards screen. */
export type RewardsRoutes = {
	Summary: undefined;
	Statistics: undefined;
	Bookings: undefined;
};

/** The top tabs of a creator's own page. */
export type CreatorRoutes = {
	TikTokSummary: undefined;
	TikTokVideos: undefined;
};

/** Links a TikTok account by its name, or proves by a code whose it is. */
export type TikTokFallbackParams = { mode: 'username'; username?: string } | { mode: 'code' };

export type RewardsModalRoutes = {
	Rewards: NavigatorScreenParams<RewardsRoutes> | undefined;
	RewardsLanding: undefined;
	TikTokViews: NavigatorScreenParams<CreatorRoutes> | undefined;
	TikTokLanding: undefined;
	TikTokFallback: TikTokFallbackParams;
};
