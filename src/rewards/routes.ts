import type { NavigatorScreenParams } from '@react-navigation/native';

/** Top tabs of the rewards screen. */
export type RewardsRoutes = {
	Summary: undefined;
	Statistics: undefined;
	Bookings: undefined;
};

/** Top tabs of the creator's dashboard. */
export type CreatorRoutes = {
	TikTokSummary: undefined;
	TikTokVideos: undefined;
};

/** Links a TikTok account by its name, or verifies its owner by a code. */
export type TikTokFallbackParams = { mode: 'username'; username?: string } | { mode: 'code' };

export type RewardsModalRoutes = {
	Rewards: NavigatorScreenParams<RewardsRoutes> | undefined;
	RewardsLanding: undefined;
	TikTokViews: NavigatorScreenParams<CreatorRoutes> | undefined;
	TikTokLanding: undefined;
	TikTokFallback: TikTokFallbackParams;
};
