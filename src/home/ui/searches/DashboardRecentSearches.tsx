import type { SectionProps } from '../dashboard/SectionProps';

/** The last searches, to be made again. */
export const DashboardRecentSearches = (_: Pick<SectionProps, 'maxItems'>) => null;
