import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { AirlineName } from '@/flights/results/model/anywhere/airlines';
import {
	chooseStops,
	chooseTypes,
	selectedStops,
} from '@/flights/results/model/anywhere/wildcardFilters';
import { choosePrice, selectedPrice } from '@/flights/results/model/anywhere/wildcardPrice';
import type { WildcardFilterKey } from '../../../model/anywhere/wildcardFilters';
import { StopsSection } from '../../filters/sections/StopsSection';
import { TimesSection } from '../../filters/sections/TimesSection';
import { TypesSection } from '../../filters/sections/TypesSection';
import { AirlinesSection } from './AirlinesSection';
import { PriceSection } from './PriceSection';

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
