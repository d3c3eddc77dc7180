/*
 * Heads a slider section; a header that displays the range has no reset link.
 */
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { Header } from '../headers/Header';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';
import type { SectionHeaderProps } from './SectionHeaderProps';
import type { SliderProps } from './Slider';

interface Props
	extends SectionHeaderProps,
		Pick<SliderProps, 'min' | 'max' | 'value' | 'boundToString' | 'selectedRangeDisplayMode'> {
	/**
	 * Gets both ends already formatted by `boundToString`.
	 */
	selectedRangeHeaderFormat?: (lower: string, upper: string) => string;
	/** Gets the whole range. */
	onReset?: (range: FilterRange) => void;
}

/** Beside its title: the chosen range, or the link that resets it. */
export function SliderHeader({
	label,
	resetLabel,
	headerRenderer: HeaderRenderer = Header,
	min,
	max,
	value,
	boundToString,
	selectedRangeDisplayMode,
	selectedRangeHeaderFormat = (lower, upper) => `${lower} - ${upper}`,
	onReset,
}: Props) {
	// The slider renders nothing under the same condition, so a section without a range to choose
	// from shows neither title nor track.
	if (min >= max) return null;
	// A missing end stands for the track's end. From 0 to 350, `{ lower: 50 }` means 50 to 350,
	// and `{ lower: 0, upper: 350 }` counts as unchanged, just like `{}`.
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
