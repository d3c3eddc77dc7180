/** Leads to the creator programme. */
export const DashboardTiktokBanner = () => null;
