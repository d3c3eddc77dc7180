import type { SectionSettings } from '../../model/dashboard/SectionSettings';

/**
 * The props of every dashboard section; a section uses what it needs. Login state, location and the
 * like come from their contexts.
 */
export interface SectionProps extends SectionSettings {
	/** Scrolls to the first section with this name. */
	onScrollToSection: (name: string) => void;
}
