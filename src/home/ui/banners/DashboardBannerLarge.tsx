import type { SectionProps } from '../dashboard/SectionProps';

/** Pages to turn over, with what the app is good for. */
export const DashboardBannerLarge = (
	_: Pick<SectionProps, 'autoscrollInterval' | 'extraPages' | 'onScrollToSection'>,
) => null;
