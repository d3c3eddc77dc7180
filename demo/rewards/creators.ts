/** TikTok accounts with special outcomes; any other has a few videos and no problems. */
export const creators: Readonly<Record<string, { about: string; views: number }>> = {
	newcomer: { about: 'has no videos yet', views: 0 },
	star: { about: 'has more views than the ladder is high', views: 12_345_678 },
	taken: { about: 'is linked to another user', views: 0 },
	forgetful: { about: 'never shows the code', views: 260_000 },
};
