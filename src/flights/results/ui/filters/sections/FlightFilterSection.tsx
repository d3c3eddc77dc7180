/*
 * Picks the section to draw for a filter key and connects it to the sheet. Sections for sorting,
 * durations and codes take the shared props and edit the sheet themselves. Those for types, stops
 * and times know nothing of the sheet: they get plain values, and the callbacks here turn each
 * choice into a sheet before passing it on.
 */
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { availableTypes } from '@/flights/results/model/filters/filterOptions';
import type { FilterKey } from '../../../model/filters/filterKeys';
import {
	chooseOptions,
	chooseStops,
	chooseTimes,
	selectedStops,
} from '../../../model/filters/sheet/editSheet';
import { CodesSection } from './CodesSection';
import { DurationSection } from './DurationSection';
import type { SectionProps } from './SectionProps';
import { SortSection } from './SortSection';
import { StopsSection } from './StopsSection';
import { TimesSection } from './TimesSection';
import { TypesSection } from './TypesSection';

export function FlightFilterSection({ filter, ...props }: SectionProps & { filter: FilterKey }) {
	const { trips, sheet, onChange, isAlone } = props;
	switch (filter) {
		case 'sort':
			return <SortSection {...props} />;
		case 'types':
			return (
				<TypesSection
					available={availableTypes(trips)}
					isAlone={isAlone}
					isExplained={isAlone}
					onChange={(types) => onChange(chooseOptions(sheet, filter, types))}
					options={sheet.types}
				/>
			);
		// The selection is computed from the sheet by selectedStops and may be undefined.
		case 'stops':
			return (
				<StopsSection
					isAlone={isAlone}
					offered={sheet.offeredStops}
					onChange={(stops) => onChange(chooseStops(sheet, stops))}
					selectedKey={selectedStops(sheet)}
				/>
			);
		// Here the filter is narrowed to the four time keys, so the same key can read the range
		// and tell chooseTimes which one to replace. An undefined range shows as the whole day.
		case 'departingTakeOff':
		case 'departingLanding':
		case 'returningTakeOff':
		case 'returningLanding':
			return (
				<TimesSection
					isAlone={isAlone}
					onChange={(range) => onChange(chooseTimes(sheet, filter, range))}
					title={filterTitles[filter]}
					value={sheet[filter]}
				/>
			);
		case 'flightDuration':
		case 'layoverDuration':
			return <DurationSection {...props} filter={filter} />;
		case 'airlines':
		case 'srcAirports':
		case 'dstAirports':
		case 'cities':
			return <CodesSection {...props} filter={filter} />;
		case 'price':
			// Only the search without a destination has it.
			return null;
	}
}
