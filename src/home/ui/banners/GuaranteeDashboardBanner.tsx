/** Leads to the booking guarantee. */
export const GuaranteeDashboardBanner = () => null;
