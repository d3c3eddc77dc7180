/*
 * Shows the filter controls working on made-up data: a row of chips, a whole panel and the sheet
 * of a single filter. The component holds the state that the controls share. A header and the
 * control below it get the same value and write to the same setter, so a reset in the header moves
 * the control too. Nothing is stored or searched.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkboxes } from '../filters/Checkboxes';
import { CheckboxesHeader } from '../filters/CheckboxesHeader';
import { FiltersHeader } from '../filters/FiltersHeader';
import { RadioButtons } from '../filters/RadioButtons';
import { RadioButtonsHeader } from '../filters/RadioButtonsHeader';
import { AllFiltersItem, SingleFilterRepresentation } from '../filters/SingleFilterRepresentation';
import { Slider } from '../filters/Slider';
import { SliderHeader } from '../filters/SliderHeader';
import { TimeRange } from '../filters/TimeRange';
import { BigHeader } from '../headers/BigHeader';
import { Sample, Section } from './Section';

/**
 * The codes are the keys of the selection below, and the names serve only as labels.
 */
const airlines: Record<string, string> = {
	AA: 'American Airlines',
	AS: 'Alaska Airlines',
	B6: 'JetBlue',
	DL: 'Delta',
	F9: 'Frontier',
	HA: 'Hawaiian Airlines',
	NK: 'Spirit',
	UA: 'United',
};
/**
 * `as const` keeps the keys as literal types, from which the state below derives its union of
 * `none`, `one` and `many`.
 */
const stops = [
	{ key: 'none', value: 'Nonstop only' },
	{ key: 'one', value: '1 stop or fewer' },
	{ key: 'many', value: 'Any number of stops' },
] as const;
/**
 * The chips keep these states, since their handlers do nothing. Together they show selected,
 * unselected and disabled.
 */
const chips = [
	{ ...AllFiltersItem, isSelected: true },
	{ key: 'stops', text: 'Stops', isSelected: true },
	{ key: 'airlines', text: 'Airlines', isSelected: false },
	{ key: 'price', text: 'Price', isSelected: false, disabled: true },
];

export function FiltersSection() {
	// Every airline starts selected except `NK`, so the list shows both states. `Checkboxes`
	// reports only changes, which are merged into this record: `{ NK: true }` leaves the other
	// seven as they are.
	const [chosen, setChosen] = useState<Record<string, boolean>>(
		Object.fromEntries(Object.keys(airlines).map((code) => [code, code !== 'NK'])),
	);
	// Starts at the key that the header has as its default and that the reset of the whole panel
	// restores.
	const [stop, setStop] = useState<(typeof stops)[number]['key']>('many');
	// Both ends must lie between the 0 and 1439 given to the header.
	const [hours, setHours] = useState({ lower: 360, upper: 1200 });
	// The slider may report just one end, so its changes are merged: `{ lower: 60 }` gives 60 to
	// 280.
	const [price, setPrice] = useState({ lower: 50, upper: 280 });
	// `lower` is optional because the reset sets an empty object, which stands for no limit.
	const [rating, setRating] = useState<{ lower?: number }>({ lower: 7 });
	// Spread into both the header and the slider, so that their limits, label and value can't
	// differ. A bound of 50 is written as `$50`.
	const prices = {
		boundToString: (value: number) => `$${value}`,
		label: 'Price',
		max: 350,
		min: 0,
		selectedRangeDisplayMode: 'header' as const,
		value: price,
	};
	return (
		<Section title="Filters">
			<Sample name="Chips">
				<View style={styles.chips}>
					{chips.map((item) => (
						<SingleFilterRepresentation
							key={item.key}
							item={item}
							onAllFiltersSelect={() => {}}
							onPress={() => {}}
						/>
					))}
				</View>
			</Sample>
			<Sample name="Panel">
				<View style={styles.panel}>
					<FiltersHeader onReset={() => setStop('many')} />
					<RadioButtonsHeader
						defaultSelectedKey="many"
						label="Stops"
						onChange={setStop}
						resetLabel="Reset"
						selectedKey={stop}
					/>
					<RadioButtons dataset={stops} onChange={setStop} selectedKey={stop} />
					<CheckboxesHeader
						defaultSelection
						label="Airlines"
						onChange={setChosen}
						options={chosen}
						resetLabel="Select all"
					/>
					<Checkboxes
						getLabel={(code) => airlines[code]}
						onChange={(changes) => setChosen({ ...chosen, ...changes })}
						options={chosen}
						scrollable
						showSingleSelectionButton
					/>
					<SliderHeader {...prices} />
					<Slider onChange={(ends) => setPrice({ ...price, ...ends })} step={10} {...prices} />
					<SliderHeader
						boundToString={String}
						label="Take Off"
						max={1439}
						min={0}
						onReset={setHours}
						resetLabel="Reset"
						value={hours}
					/>
					<TimeRange label="Take Off" onChange={setHours} value={hours} />
				</View>
			</Sample>
			<Sample name="Sheet of one filter">
				<View style={styles.panel}>
					<BigHeader
						onSecondaryTitlePress={() => setRating({})}
						secondaryTitle="Reset"
						title="Rating"
					/>
					<Slider
						boundToString={String}
						label="Rating"
						max={10}
						min={0}
						onChange={setRating}
						reverseSelectionColors
						thumbs="lower"
						value={rating}
					/>
				</View>
			</Sample>
		</Section>
	);
}

const styles = StyleSheet.create({
	chips: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -10 },
	// The rows of a panel bring their own margins.
	panel: { marginHorizontal: -20 },
});
