import type { SectionProps } from '../dashboard/SectionProps';

/** The searches whose prices the user follows. */
export const DashboardTrackedSearches = (
	_: Pick<SectionProps, 'maxItems' | 'maxGroupedRows' | 'queryParams'>,
) => null;
