import type { Found } from '../../../model/filters/filterKeys';
import type { OptionFilter, PanelFilters } from '../../../model/filters/filtersPanel';

export interface SectionProps {
	found: Found;
	filters: PanelFilters;
	/** In which the options are listed. */
	orders: Readonly<Record<OptionFilter, readonly string[]>>;
	onChange: (changes: Partial<PanelFilters>) => void;
	/** The field for the name has the focus. */
	onInputFocus?: () => void;
	/** The popup shows this filter only. */
	isAlone?: boolean;
}
