/** What travellers often want, one tap away. */
export const DashboardShortcuts = () => null;
