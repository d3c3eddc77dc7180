/** The top tabs of the rewards screen. */
export type RewardsRoutes = {
	Summary: undefined;
	Statistics: undefined;
	Bookings: undefined;
};

export type RewardsModalRoutes = {
	RewardsLanding: undefined;
	TikTokViews: undefined;
	TikTokLanding: undefined;
	TikTokFallback: undefined;
};
