import type { NavigatorScreenParams } from '@react-navigation/native';

/** The top tabs of the rewards screen. */
export type RewardsRoutes = {
	Summary: undefined;
	Statistics: undefined;
	Bookings: undefined;
};

export type RewardsModalRoutes = {
	Rewards: NavigatorScreenParams<RewardsRoutes> | undefined;
	RewardsLanding: undefined;
	TikTokViews: undefined;
	TikTokLanding: undefined;
	TikTokFallback: undefined;
};
