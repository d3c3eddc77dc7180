/*
 * Draws the offered numbers of stops as radio buttons under a header that can reset them. The
 * selected key and the change callback reach both the header and the buttons through one spread,
 * and the caller keeps the state.
 */
import type { StopsKey } from '@/core/trip/Trip';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { RadioButtons } from '@/ui/filters/RadioButtons';
import { RadioButtonsHeader } from '@/ui/filters/RadioButtonsHeader';
import { BigHeader } from '@/ui/headers/BigHeader';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

interface Props {
	/** Fewest stops first; the last one means any number. */
	offered: readonly StopsKey[];
	selectedKey: StopsKey | undefined;
	onChange: (stops: StopsKey) => void;
	isAlone?: boolean;
}

const { stopNone, stopOne, stopMany, selectDefault } = LocalizedStrings.filters;
/**
 * Typed as a full record, so a new StopsKey won't compile until it has a label.
 */
const labels: Record<StopsKey, string> = { none: stopNone, one: stopOne, many: stopMany };

/**
 * The default is the last offered key: with 'none' and 'one' offered, a reset selects 'one'. An
 * empty list falls back to 'none'.
 */
export function StopsSection({ offered, isAlone, ...choice }: Props) {
	return (
		<FilterSection
			header={
				<RadioButtonsHeader
					{...choice}
					defaultSelectedKey={offered.at(-1) ?? 'none'}
					headerRenderer={isAlone ? BigHeader : undefined}
					label={filterTitles.stops}
					resetLabel={selectDefault}
				/>
			}
			isAlone={isAlone}
		>
			<RadioButtons
				{...choice}
				dataset={offered.map((key) => ({
					key,
					value: labels[key],
					testID: TestIDGenerator.FlightFilters.stops[key],
				}))}
			/>
		</FilterSection>
	);
}
