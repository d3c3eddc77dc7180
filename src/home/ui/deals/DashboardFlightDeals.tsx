import type { SectionProps } from '../dashboard/SectionProps';

/** Flights that are cheap right now, and travellers who have saved. */
export const DashboardFlightDeals = (_: Pick<SectionProps, 'queryParams'>) => null;
