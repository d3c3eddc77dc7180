import type { Trip } from '@/core/trip/Trip';
import type { FiltersSheet } from '../../../model/filters/sheet/FiltersSheet';

export interface SectionProps {
	trips: readonly Trip[];
	sheet: FiltersSheet;
	onChange: (sheet: FiltersSheet) => void;
	/** The sheet shows this filter only. */
	isAlone?: boolean;
}
