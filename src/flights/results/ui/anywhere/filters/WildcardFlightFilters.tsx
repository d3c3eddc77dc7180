/*
 * Opens the destination filters from a chip bar, either one filter or all of them in a tall sheet.
 * The sheet edits a draft copy, which its sections read and replace; the caller hears of it on
 * "Done". A full reset skips the draft and reports at once.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAirlines } from '@/flights/results/data/anywhere/airlines';
import { chooseAirlines, chosenAirlines } from '@/flights/results/model/anywhere/airlines';
import {
	type WildcardFilterKey,
	wildcardChips,
	wildcardFilterTitles,
	wildcardSections,
} from '@/flights/results/model/anywhere/wildcardFilters';
import { areModified } from '@/flights/results/model/filters/filterKeys';
import { getActiveFilters } from '@/flights/results/model/filters/getActiveFilters';
import { FilterChipBar } from '@/ui/filters/FilterChipBar';
import { FiltersPanel, SingleFilterPanel } from '@/ui/filters/FiltersPanel';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { showSheet, showTallSheet } from '@/ui/popups/Sheet';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { didTap } from '../useAnywhereSearch';
import { WildcardFilterSection } from './WildcardFilterSection';

/** The filter bar above the destinations. Each chip opens its sheet. */
export function FlightFiltersBar(props: Omit<WildcardFlightFiltersProps, 'visibleFilter'>) {
	const { filters, isRoundTrip } = props;
	return (
		<FilterChipBar
			chips={wildcardChips(isRoundTrip, filters)}
			hasModifiedFilters={areModified(filters, true)}
			onAllFiltersSelect={() => {
				didTap('all_filters');
				showTallSheet(<WildcardFlightFilters {...props} />);
			}}
			onFilterSelect={(filter) => {
				didTap('filters_popup', { value: filter });
				showSheet(<WildcardFlightFilters {...props} visibleFilter={filter} />);
			}}
			testID={TestIDGenerator.WildcardFlights.topFilters}
		/>
	);
}

interface WildcardFlightFiltersProps {
	filters: FlightFilterSet | undefined;
	isRoundTrip: boolean;
	/** US dollars. */
	maxPrice: number;
	/** Shows only this filter; absent: all of them. */
	visibleFilter?: WildcardFilterKey;
	/**
	 * Gets undefined after a full reset.
	 */
	onChange: (filters: FlightFilterSet | undefined) => void;
}

const { container } = TestIDGenerator.WildcardFlights;

/** The filters sheet for destinations. Changes apply on "Done", a full reset at once. */
export function WildcardFlightFilters({
	filters: filtersInForce,
	isRoundTrip,
	maxPrice,
	visibleFilter,
	onChange,
}: WildcardFlightFiltersProps) {
	const airlines = useAirlines();
	// Read once, when the sheet opens: later changes of the filters in force don't overwrite the
	// draft.
	const [filters, setFilters] = useState(filtersInForce ?? {});
	// Depends on the filters in force at opening, not on edits made in the sheet.
	const [canReset, setCanReset] = useState(areModified(filtersInForce, true));
	const titles = wildcardFilterTitles(isRoundTrip);
	const list = useRef<ScrollView>(null);
	// A ref, because the position is needed when the input gets focus and a change needn't render
	// anything.
	const airlinesTop = useRef(0);
	// A plain function, not a component: a component defined here would be a new type on each
	// render, so React would remount the section and lose the typed text. In a single-filter sheet
	// the list ref stays empty, and focusing the input scrolls nothing.
	const section = (filter: WildcardFilterKey) => (
		<WildcardFilterSection
			airlines={airlines}
			filter={filter}
			filters={filters}
			isAlone={filter === visibleFilter}
			maxPrice={maxPrice}
			onChange={setFilters}
			onInputFocus={() => list.current?.scrollTo({ y: airlinesTop.current })}
			title={titles[filter]}
		/>
	);
	const didTapDone = () => {
		AlertHelper.dismiss();
		const chosen = chosenAirlines(airlines, filters.airlines);
		// Without loaded airlines there is nothing to match the saved ids with, so { AA: true, DL:
		// false } passes through unchanged instead of being rebuilt from an empty list.
		const complete = airlines.length > 0 ? chooseAirlines(filters, airlines, chosen) : filters;
		onChange(getActiveFilters(complete, maxPrice));
	};
	if (visibleFilter) {
		return (
			<SingleFilterPanel onDone={didTapDone} testID={container}>
				{section(visibleFilter)}
			</SingleFilterPanel>
		);
	}
	// Empties the draft too, so that a later "Done" doesn't bring the old filters back, and
	// removes the reset button.
	const reset = () => {
		setFilters({});
		setCanReset(false);
		onChange(undefined);
	};
	return (
		<FiltersPanel
			onDone={didTapDone}
			onReset={canReset ? reset : undefined}
			scrollRef={list}
			testID={container}
		>
			{wildcardSections(isRoundTrip).map((filter) => (
				<View
					key={filter}
					onLayout={({ nativeEvent }) => {
						// Remembers where the airlines start, so that focusing their input can
						// scroll them to the top.
						if (filter === 'airlines') airlinesTop.current = nativeEvent.layout.y;
					}}
				>
					{section(filter)}
				</View>
			))}
		</FiltersPanel>
	);
}
