import type { ComponentType } from 'react';
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { Header, type HeaderProps } from '../headers/Header';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';
import { everyOption, type OptionMap } from './Checkboxes';
import type { SliderProps } from './Slider';

interface SectionHeaderProps {
	label: string;
	/** The title of the reset link, which is shown while there is something to reset. */
	resetLabel?: string;
	/** The header component: a small one by default, `BigHeader` in a sheet with a single filter. */
	headerRenderer?: ComponentType<HeaderProps>;
}

interface CheckboxesHeaderProps extends SectionHeaderProps {
	options: OptionMap;
	/** The value of every option when the filter is off. */
	defaultSelection: boolean;
	onChange: (options: Record<string, boolean>) => void;
}

export function CheckboxesHeader({
	label,
	resetLabel,
	headerRenderer: HeaderRenderer = Header,
	options,
	defaultSelection,
	onChange,
}: CheckboxesHeaderProps) {
	const canReset = resetLabel && Object.values(options).includes(!defaultSelection);
	return (
		<HeaderRenderer
			onSecondaryTitlePress={() => onChange(everyOption(options, () => defaultSelection))}
			secondaryTitle={canReset ? resetLabel : undefined}
			title={label}
		/>
	);
}

export interface SliderHeaderProps
	extends SectionHeaderProps,
		Pick<SliderProps, 'min' | 'max' | 'value' | 'boundToString' | 'selectedRangeDisplayMode'> {
	selectedRangeHeaderFormat?: (lower: string, upper: string) => string;
	/** Called with the whole range. */
	onReset?: (range: FilterRange) => void;
}

const writtenRange = (lower: string, upper: string) => `${lower} - ${upper}`;

/** Shows the selected range beside the title, or the link that resets it. */
export function SliderHeader({
	label,
	resetLabel,
	headerRenderer: HeaderRenderer = Header,
	min,
	max,
	value,
	boundToString,
	selectedRangeDisplayMode,
	selectedRangeHeaderFormat = writtenRange,
	onReset,
}: SliderHeaderProps) {
	if (min >= max) return null;
	const { lower = min, upper = max } = value;
	if (selectedRangeDisplayMode === 'header') {
		return (
			<HeaderRenderer
				secondaryLabelStyle={{ color: Colors.aluminumGrey, fontFamily: Fonts.light }}
				secondaryTitle={selectedRangeHeaderFormat(boundToString(lower), boundToString(upper))}
				title={label}
			/>
		);
	}
	const isChanged = lower !== min || upper !== max;
	return (
		<HeaderRenderer
			onSecondaryTitlePress={onReset && (() => onReset({ lower: min, upper: max }))}
			secondaryTitle={isChanged ? resetLabel : undefined}
			title={label}
		/>
	);
}
