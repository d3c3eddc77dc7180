import type { SectionSettings } from '../../model/dashboard/SectionSettings';

/**
 * What the dashboard gives each of its sections; a section takes what it needs. The login state, the location and the
 * rest it reads from where every screen reads them.
 */
export interface SectionProps extends SectionSettings {
	/** Brings the first section of this name to the top. */
	onScrollToSection: (name: string) => void;
}
