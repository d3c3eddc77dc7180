import type { SectionProps } from '../dashboard/SectionProps';

/** Hotels for the trip that was last searched for. */
export const DashboardHotelDeals = (_: Pick<SectionProps, 'queryParams'>) => null;
