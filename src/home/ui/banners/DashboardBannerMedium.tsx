/** Flights to anywhere, or the rewards. */
export const DashboardBannerMedium = () => null;
