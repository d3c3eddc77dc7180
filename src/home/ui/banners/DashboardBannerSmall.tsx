import type { SectionProps } from '../dashboard/SectionProps';

/** The rewards in one line. */
export const DashboardBannerSmall = (_: Pick<SectionProps, 'showCashback'>) => null;
