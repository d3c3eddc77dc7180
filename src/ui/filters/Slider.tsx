import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FilterRange } from '@/core/trip/FlightFilterSet';
import { Colors } from '../theme/Colors';
import { Roles, Typography, themedStyle, useTheme } from '../theme/theme';
import { placeOf, SliderThumb } from './SliderThumb';

/** "header" shows the selected range in the section's header, the track's ends above the track. */
type SelectedRangeDisplayMode = 'header' | 'sides';

export interface SliderProps {
	/** What the slider sets, for screen readers. */
	label: string;
	min: number;
	max: number;
	/** A missing end means the end of the track. */
	value: Partial<FilterRange>;
	step?: number;
	/** With one thumb the slider sets only one end. */
	thumbs?: 'both' | 'lower' | 'upper';
	boundToString: (value: number) => string;
	selectedRangeDisplayMode?: SelectedRangeDisplayMode;
	/** Colours the track right of the thumb: "this or better". */
	reverseSelectionColors?: boolean;
	disabled?: boolean;
	/** Called while a thumb moves, with the ends that the thumbs set. */
	onChange: (ends: Partial<FilterRange>) => void;
}

const MARGIN = 28;

/** Selects a range on a track. */
export function Slider({
	label,
	min,
	max,
	value,
	step = 1,
	thumbs = 'both',
	boundToString,
	selectedRangeDisplayMode = 'sides',
	reverseSelectionColors = false,
	disabled = false,
	onChange,
}: SliderProps) {
	const styles = getStyles(useTheme());
	const window = useWindowDimensions();
	const [trackLength, setTrackLength] = useState(window.width - 2 * MARGIN);
	if (min >= max) return null;

	const scale = { min, max, step };
	const { lower = min, upper = max } = value;
	const shown = selectedRangeDisplayMode === 'header' ? [min, max] : [lower, upper];
	const selection = {
		start: thumbs === 'both' ? placeOf(lower, scale) : 0,
		end: placeOf(thumbs === 'lower' ? lower : upper, scale),
	};
	const thumb = { scale, trackLength, disabled };
	return (
		<View aria-disabled={disabled} style={[styles.block, disabled && styles.disabled]}>
			<View style={styles.texts}>
				{shown.map((bound, side) => (
					<Text key={side === 0 ? 'left' : 'right'} style={styles.text}>
						{boundToString(bound)}
					</Text>
				))}
			</View>
			<View
				onLayout={({ nativeEvent }) => setTrackLength(nativeEvent.layout.width)}
				style={styles.track}
			>
				<View style={[styles.line, reverseSelectionColors && styles.selected]} />
				<View
					style={[
						styles.line,
						!reverseSelectionColors && styles.selected,
						{ left: `${selection.start * 100}%`, right: `${(1 - selection.end) * 100}%` },
					]}
				/>
				{thumbs !== 'upper' && (
					<SliderThumb
						{...thumb}
						label={`${label} ≥`}
						// When both thumbs meet at the right end, only this one can still move.
						isOnTop={placeOf(lower, scale) > 0.5}
						limits={{ from: min, to: thumbs === 'both' ? upper : max }}
						onMove={(next) =>
							onChange(thumbs === 'both' ? { lower: next, upper } : { lower: next })
						}
						text={boundToString(lower)}
						value={lower}
					/>
				)}
				{thumbs !== 'lower' && (
					<SliderThumb
						{...thumb}
						label={`${label} ≤`}
						isOnTop={false}
						limits={{ from: thumbs === 'both' ? lower : min, to: max }}
						onMove={(next) =>
							onChange(thumbs === 'both' ? { lower, upper: next } : { upper: next })
						}
						text={boundToString(upper)}
						value={upper}
					/>
				)}
			</View>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		block: { minHeight: 90, paddingTop: 20 },
		disabled: { opacity: 0.4 },
		texts: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 20 },
		text: { ...Typography.body2, color: colors.option },
		track: { height: 44, justifyContent: 'center', marginHorizontal: MARGIN, marginTop: 6 },
		line: {
			backgroundColor: colors.unselected,
			borderRadius: 2,
			height: 3,
			left: 0,
			position: 'absolute',
			right: 0,
		},
		selected: { backgroundColor: Colors.lightBlueThree },
	}),
);

const HOUR = 60;
const LAST_MINUTE = 24 * HOUR - 1;

interface TimeRangeProps extends Pick<SliderProps, 'label'> {
	/** In minutes of the day. */
	value: FilterRange;
	onChange: (range: FilterRange) => void;
}

/** Selects a range of hours of the day. */
export function TimeRange({ label, value, onChange }: TimeRangeProps) {
	const range = { lower: Math.max(0, value.lower), upper: Math.min(LAST_MINUTE, value.upper) };
	return (
		<Slider
			boundToString={DateFormatter.filtersTimeFormat}
			label={label}
			max={LAST_MINUTE}
			min={0}
			onChange={(ends) => onChange({ ...range, ...ends })}
			step={HOUR}
			value={range}
		/>
	);
}
