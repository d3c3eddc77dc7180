import type { Found } from '../../../model/filters/filterKeys';
import type { OptionFilter, PanelFilters } from '../../../model/filters/filtersPanel';

export interface SectionProps {
	found: Found;
	filters: PanelFilters;
	/** The order in which options are listed. */
	orders: Readonly<Record<OptionFilter, readonly string[]>>;
	onChange: (changes: Partial<PanelFilters>) => void;
	/** Called when the name field gets the focus. */
	onInputFocus?: () => void;
	/** The popup shows only this filter. */
	isAlone?: boolean;
}
