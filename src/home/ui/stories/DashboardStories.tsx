import type { SectionProps } from '../dashboard/SectionProps';

/** Stories, one round picture for each place. */
export const DashboardStories = (_: Pick<SectionProps, 'queryParams' | 'storyDuration'>) => null;
