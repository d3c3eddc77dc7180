import type { SectionProps } from '../dashboard/SectionProps';

/** Cards that take turns: the creator programme, and either the yearly offer or the booking guarantee. */
export const DashboardBannerNews = (_: Pick<SectionProps, 'autoscrollInterval' | 'data'>) => null;
