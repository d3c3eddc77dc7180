/*
 * Shows the hotel filters in popups: all of them, a single one, or just the name. Each popup edits
 * a draft held by `usePanel`, and the hotels stay as they are until the draft goes to `onDone`.
 * Only the reset in the full panel reaches the results without "Done".
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FiltersPanel, SingleFilterPanel } from '@/ui/filters/FiltersPanel';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { BasePopup } from '@/ui/popups/BasePopup';
import {
	type Found,
	filterTitles,
	type HotelFilterKey,
	modifiedFilters,
	offeredFilters,
} from '../../model/filters/filterKeys';
import type { HotelFiltersState } from '../../model/filters/HotelFiltersState';
import { HotelFilterSection } from './sections/HotelFilterSection';
import { NameField } from './sections/NameSection';
import { usePanel } from './usePanel';

interface Props {
	found: Found;
	/** The current filters. */
	filters: HotelFiltersState;
	/**
	 * Receives the whole draft, not just the filters that were changed.
	 */
	onDone: (filters: HotelFiltersState) => void;
}

/** Milliseconds. Updating the long list right away would delay the reset of the panel itself. */
const RESULTS_FOLLOW = 100;

/** All filters that offer a choice. */
export function Filters({ onReset, ...props }: Props & { onReset: () => void }) {
	const { found } = props;
	const { reset, ...editing } = usePanel(found, props.filters);
	// The name section stores its offset in `nameTop` on layout, and focusing its field scrolls
	// the list there. Refs suffice because neither value affects what is rendered.
	const list = useRef<ScrollView>(null);
	const nameTop = useRef(0);
	// Clears the draft at once and the results 100 ms later. The button is offered only while the
	// draft has modified filters.
	const resetAll = () => {
		reset();
		setTimeout(onReset, RESULTS_FOLLOW);
	};
	return (
		<FiltersPanel
			onDone={() => finish(props, editing.filters)}
			onReset={modifiedFilters(editing.filters).length > 0 ? resetAll : undefined}
			scrollRef={list}
		>
			{offeredFilters(found).map((filter) => (
				<View
					key={filter}
					onLayout={({ nativeEvent }) => {
						// Sections above can change their height, so the offset is stored again
						// whenever the layout reports a new one.
						if (filter === 'hotelName') nameTop.current = nativeEvent.layout.y;
					}}
				>
					<HotelFilterSection
						{...editing}
						filter={filter}
						found={found}
						onInputFocus={() => list.current?.scrollTo({ y: nameTop.current })}
					/>
				</View>
			))}
		</FiltersPanel>
	);
}

export function SingleHotelFilter({ filter, ...props }: Props & { filter: HotelFilterKey }) {
	const { found } = props;
	// Takes `reset` out of the spread, so that it isn't passed on to the section as a prop.
	const { reset: _all, ...editing } = usePanel(found, props.filters);
	return (
		<SingleFilterPanel onDone={() => finish(props, editing.filters)}>
			<HotelFilterSection {...editing} filter={filter} found={found} isAlone />
		</SingleFilterPanel>
	);
}

/** A small popup in the middle, because the keyboard would cover a sheet. */
export function HotelNameFilter(props: Props) {
	// Submitting from the keyboard goes through `finish`, which dismisses the popup itself; the OK
	// action just hands over the draft.
	const { filters, onChange } = usePanel(props.found, props.filters);
	return (
		<BasePopup
			okAction={() => props.onDone(filters)}
			okButtonTitle={LocalizedStrings.suggestions.modal.done}
			showCancelButton={false}
			title={filterTitles.hotelName}
		>
			<NameField
				filters={filters}
				isAlone
				onChange={onChange}
				onSubmit={() => finish(props, filters)}
			/>
		</BasePopup>
	);
}

/**
 * Closes the popup before the filters are applied, so the dismissal doesn't come after the work
 * that `onDone` starts.
 */
function finish({ onDone }: Props, filters: HotelFiltersState) {
	AlertHelper.dismiss();
	onDone(filters);
}
