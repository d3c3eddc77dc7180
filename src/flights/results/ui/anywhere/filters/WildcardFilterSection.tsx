/*
 * Picks the control for one filter key and turns what the user chooses into a complete new filter
 * set. The parent owns the filters: each control reads its value from them and answers with a
 * changed set, so the other filters survive a change. Price, types, stops and airlines have their
 * own cases; the remaining keys are time ranges.
 */
import type { FilterRange, FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { AirlineName } from '@/flights/results/model/anywhere/airlines';
import type { WildcardFilterKey } from '@/flights/results/model/anywhere/wildcardFilters';
import {
	chooseStops,
	chooseTypes,
	selectedStops,
} from '@/flights/results/model/anywhere/wildcardFilters';
import {
	choosePrice,
	formatWildcardPriceBound,
	selectedPrice,
	wildcardPriceRangeMin,
	wildcardPriceRangeStep,
} from '@/flights/results/model/anywhere/wildcardPrice';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { SliderSection } from '@/ui/filters/SliderSection';
import { StopsSection, TimesSection, TypesSection } from '../../filters/sharedSections';
import { AirlinesSection } from './AirlinesSection';

interface Props {
	filter: WildcardFilterKey;
	title: string;
	filters: FlightFilterSet;
	onChange: (filters: FlightFilterSet) => void;
	airlines: readonly AirlineName[];
	maxPrice: number;
	onInputFocus?: () => void;
	isAlone?: boolean;
}

export function WildcardFilterSection({ filter, title, airlines, maxPrice, ...props }: Props) {
	// The rest object stays whole because the airlines section takes all of it, including the
	// focus callback.
	const { filters, onChange, isAlone } = props;
	switch (filter) {
		case 'price':
			return (
				<PriceSection
					isAlone={isAlone}
					max={maxPrice}
					onChange={(price) => onChange(choosePrice(filters, price, maxPrice))}
					price={selectedPrice(filters, maxPrice)}
				/>
			);
		// Both types count as chosen until the filters say otherwise: a stored { hiddenCity: false
		// } gives hiddenCity false and standard true. The stored types must be spread last to win
		// over these defaults.
		case 'types':
			return (
				<TypesSection
					available={['hiddenCity']}
					isAlone={isAlone}
					isExplained
					onChange={(types) => onChange(chooseTypes(filters, types))}
					options={{ hiddenCity: true, standard: true, ...filters.types }}
				/>
			);
		case 'stops':
			return (
				<StopsSection
					isAlone={isAlone}
					offered={['none', 'one', 'many']}
					onChange={(stops) => onChange(chooseStops(filters, stops))}
					selectedKey={selectedStops(filters)}
				/>
			);
		case 'airlines':
			return <AirlinesSection {...props} airlines={airlines} />;
		// Stores the range under the filter's own key. A new key that isn't a time range needs its
		// own case above, or it ends up here.
		default:
			return (
				<TimesSection
					isAlone={isAlone}
					onChange={(range) => onChange({ ...filters, [filter]: range })}
					title={title}
					value={filters[filter]}
				/>
			);
	}
}

interface PriceSectionProps {
	price: number;
	max: number;
	onChange: (price: number) => void;
	isAlone?: boolean;
}

/** The highest price of a trip; US dollars. */
function PriceSection({ price, max, onChange, isAlone }: PriceSectionProps) {
	// Goes to the slider section as a whole; the current price is the upper end and there is no
	// lower one.
	const range = {
		label: filterTitles.price,
		min: wildcardPriceRangeMin,
		max,
		value: { upper: price } satisfies Partial<FilterRange>,
		boundToString: (bound: number) => formatWildcardPriceBound(bound, max),
	};
	return (
		<SliderSection
			{...range}
			header={{ selectedRangeDisplayMode: 'header' }}
			isAlone={isAlone}
			onChange={({ upper = max }) => onChange(upper)}
			step={wildcardPriceRangeStep}
			thumbs="upper"
		/>
	);
}
