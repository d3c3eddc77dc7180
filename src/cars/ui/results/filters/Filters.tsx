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
	/** The active filters. */
	filters: CarFilters;
	onDone: (filters: CarFilters) => void;
}

/** Milliseconds. The list takes long to render, so the sheet shows its reset first. */
const RESULTS_FOLLOW = 100;

/** The sheet with all filters that have a choice. */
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

/** The sheet with a single filter. */
export function SingleCarFilter({ filter, ...props }: Props & { filter: CarFilterKey }) {
	const { reset: _all, ...editing } = useEditing(props);
	return (
		<SingleFilterPanel onDone={() => finish(props, editing.filters)}>
			<CarFilterSection {...editing} filter={filter} isAlone />
		</SingleFilterPanel>
	);
}

/** The filters while they are edited. They apply on "Done"; until then rows keep their order. */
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
