/*
 * Shows a slider with one thumb for the highest price, under a header that states the chosen
 * value. The price is owned by the parent, which gets each change through the callback.
 */
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import {
	formatWildcardPriceBound,
	wildcardPriceRangeMin,
	wildcardPriceRangeStep,
} from '@/flights/results/model/anywhere/wildcardPrice';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { FilterSection } from '@/ui/filters/FilterSection';
import { Slider } from '@/ui/filters/Slider';
import { SliderHeader } from '@/ui/filters/SliderHeader';
import { BigHeader } from '@/ui/headers/BigHeader';

interface Props {
	price: number;
	max: number;
	onChange: (price: number) => void;
	isAlone?: boolean;
}

/** The most that a trip may cost; US dollars. */
export function PriceSection({ price, max, onChange, isAlone }: Props) {
	// Shared by the header and the slider, so that both show the same bounds and value.
	const range = {
		label: filterTitles.price,
		min: wildcardPriceRangeMin,
		max,
		value: { upper: price } satisfies Partial<FilterRange>,
		boundToString: (bound: number) => formatWildcardPriceBound(bound, max),
	};
	// Should the slider report no upper bound, the parent gets the maximum instead of undefined.
	return (
		<FilterSection
			header={
				<SliderHeader
					{...range}
					headerRenderer={isAlone ? BigHeader : undefined}
					selectedRangeDisplayMode="header"
				/>
			}
			isAlone={isAlone}
		>
			<Slider
				{...range}
				onChange={({ upper = max }) => onChange(upper)}
				step={wildcardPriceRangeStep}
				thumbs="upper"
			/>
		</FilterSection>
	);
}
