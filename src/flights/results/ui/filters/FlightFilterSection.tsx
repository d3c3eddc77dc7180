/*
 * Maps a filter's key to the section that edits it. Each section reads its value from the sheet,
 * and a change produces a whole new sheet that goes to `onChange`. Nothing is stored here, so the
 * caller decides when the results follow.
 */
import type { FilterKey } from '../../model/filters/filterKeys';
import { filterTitles } from '../../model/filters/filterKeys';
import { availableTypes } from '../../model/filters/filterOptions';
import {
	chooseOptions,
	chooseStops,
	chooseTimes,
	selectedStops,
} from '../../model/filters/sheet/editSheet';
import { CodesSection, DurationSection, type SectionProps, SortSection } from './listSections';
import { StopsSection, TimesSection, TypesSection } from './sharedSections';

/**
 * `filter` is taken out of the props so that each case can pass it on with its narrowed type.
 */
export function FlightFilterSection({ filter, ...props }: SectionProps & { filter: FilterKey }) {
	const { trips, sheet, onChange, isAlone } = props;
	switch (filter) {
		case 'sort':
			return <SortSection {...props} />;
		// The explanation of the types appears only when the sheet shows this filter alone.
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
		// The radio key isn't stored: it is derived from the sheet's stops on each render, and a
		// choice is translated back by `chooseStops`.
		case 'stops':
			return (
				<StopsSection
					isAlone={isAlone}
					offered={sheet.offeredStops}
					onChange={(stops) => onChange(chooseStops(sheet, stops))}
					selectedKey={selectedStops(sheet)}
				/>
			);
		// The key picks the title, the value and the field to change, so the four ranges can't get
		// mixed up.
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
			// Only the search without a destination has a price filter.
			return null;
	}
}
