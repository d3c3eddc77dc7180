import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import {
	type AirlineName,
	chooseAirlines,
	chosenAirlines,
} from '@/flights/results/model/anywhere/airlines';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { BigHeader } from '@/ui/headers/BigHeader';
import { Header } from '@/ui/headers/Header';
import { AirlinesAutocompleteFilter } from './AirlinesAutocompleteFilter';

interface Props {
	filters: FlightFilterSet;
	airlines: readonly AirlineName[];
	onChange: (filters: FlightFilterSet) => void;
	/** The field needs room for its suggestions, above the keyboard. */
	onInputFocus?: () => void;
	isAlone?: boolean;
}

export function AirlinesSection({ filters, airlines, onChange, onInputFocus, isAlone }: Props) {
	const chosen = chosenAirlines(airlines, filters.airlines);
	const choose = (ids: readonly string[]) => onChange(chooseAirlines(filters, airlines, ids));
	const SectionHeader = isAlone ? BigHeader : Header;
	return (
		<FilterSection
			header={
				<SectionHeader
					onSecondaryTitlePress={() => choose([])}
					secondaryTitle={chosen.length > 0 ? LocalizedStrings.filters.selectDefault : undefined}
					title={filterTitles.airlines}
				/>
			}
			isAlone={isAlone}
		>
			<AirlinesAutocompleteFilter
				airlines={airlines}
				onChangeSelectedIds={choose}
				onInputFocus={onInputFocus}
				selectedIds={chosen}
				// So that the sheet doesn't jump at every letter.
				style={isAlone && { minHeight: 300 }}
			/>
		</FilterSection>
	);
}
