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
	/** Those in force. */
	filters: HotelFiltersState;
	onDone: (filters: HotelFiltersState) => void;
}

/** The list behind the panel is long: the panel shows its own reset first. */
const RESULTS_FOLLOW = 100;

/** Every filter that the hotels leave a choice for. */
export function Filters({ onReset, ...props }: Props & { onReset: () => void }) {
	const { found } = props;
	const { reset, ...editing } = usePanel(found, props.filters);
	const list = useRef<ScrollView>(null);
	const nameTop = useRef(0);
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

/** One filter of the hotels. */
export function SingleHotelFilter({ filter, ...props }: Props & { filter: HotelFilterKey }) {
	const { found } = props;
	const { reset: _all, ...editing } = usePanel(found, props.filters);
	return (
		<SingleFilterPanel onDone={() => finish(props, editing.filters)}>
			<HotelFilterSection {...editing} filter={filter} found={found} isAlone />
		</SingleFilterPanel>
	);
}

/** Small, and in the middle: the keyboard takes the place of a sheet. */
export function HotelNameFilter(props: Props) {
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

function finish({ onDone }: Props, filters: HotelFiltersState) {
	AlertHelper.dismiss();
	onDone(filters);
}
