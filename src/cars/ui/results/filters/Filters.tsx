import { useState } from 'react';
import { FiltersPanel, SingleFilterPanel } from '@/ui/filters/FiltersPanel';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { VehicleType } from '../../../model/CarOffer';
import {
	type CarFilters,
	inOrder,
	modifiedFilters,
	offeredFilters,
	resetFilters,
} from '../../../model/results/CarFilters';
import type { CarFilterKey } from '../../../model/results/filterTexts';
import { CarFilterSection } from './CarFilterSection';

interface Props {
	vehicleTypes: readonly VehicleType[];
	/** Those in force. */
	filters: CarFilters;
	onDone: (filters: CarFilters) => void;
}

/** The list behind the panel is long: the panel shows its own reset first. */
const RESULTS_FOLLOW = 100;

/** Every filter that the cars leave a choice for. */
export function Filters({ onReset, ...props }: Props & { onReset: () => void }) {
	const { reset, ...editing } = useEditing(props);
	const resetAll = () => {
		reset();
		setTimeout(onReset, RESULTS_FOLLOW);
	};
	return (
		<FiltersPanel
			onDone={() => finish(props, editing.filters)}
			onReset={modifiedFilters(editing.filters).length > 0 ? resetAll : undefined}
		>
			{offeredFilters(editing.filters).map((filter) => (
				<CarFilterSection {...editing} key={filter} filter={filter} />
			))}
		</FiltersPanel>
	);
}

/** One filter of the cars. */
export function SingleCarFilter({ filter, ...props }: Props & { filter: CarFilterKey }) {
	const { reset: _all, ...editing } = useEditing(props);
	return (
		<SingleFilterPanel onDone={() => finish(props, editing.filters)}>
			<CarFilterSection {...editing} filter={filter} isAlone />
		</SingleFilterPanel>
	);
}

/** The filters while the user edits them: the cars follow on "Done". Rows keep their places meanwhile. */
function useEditing({ vehicleTypes, filters: inForce }: Props) {
	const open = (filters: CarFilters) => ({ filters, order: inOrder(filters, vehicleTypes) });
	const [{ filters, order }, setEdited] = useState(() => open(inForce));
	return {
		filters,
		order,
		onChange: (changes: Partial<CarFilters>) =>
			setEdited({ filters: { ...filters, ...changes }, order }),
		reset: () => setEdited(open(resetFilters(filters))),
	};
}

function finish({ onDone }: Props, filters: CarFilters) {
	AlertHelper.dismiss();
	onDone(filters);
}
