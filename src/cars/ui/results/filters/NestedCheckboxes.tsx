/*
 * Draws a tree of vehicle types as indented checkbox rows. `TypeRows` renders itself for subtypes
 * and passes `onSwitch` down unchanged, so a tap at any depth ends in `NestedCheckboxes`, where
 * `switchType` works out the new options from the whole tree. The checks belong to the owner; a
 * row itself only remembers whether it is unfolded.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Checkbox } from '@/ui/filters/Checkbox';
import { TurningChevron } from '@/ui/motion/TurningChevron';
import type { VehicleType } from '../../../model/CarOffer';
import { isPartlyOn, type Options, switchType } from '../../../model/results/vehicleTypes';

interface Props {
	/** In the order of the list. */
	types: readonly VehicleType[];
	options: Options;
	onChange: (options: Options) => void;
}

/** Checkboxes for vehicle types. Subtypes unfold below their type. */
export const NestedCheckboxes = ({ types, options, onChange }: Props) =>
	types.map((type) => (
		<TypeRows
			key={type.id}
			depth={0}
			onSwitch={(switched, isOn) => onChange(switchType(types, options, switched, isOn))}
			options={options}
			type={type}
		/>
	));

interface RowsProps {
	type: VehicleType;
	options: Options;
	onSwitch: (type: VehicleType, isOn: boolean) => void;
	/** The nesting level, from 0. */
	depth: number;
}

function TypeRows({ type, options, onSwitch, depth }: RowsProps) {
	const { id, label, subtypes } = type;
	// Folding a type unmounts its subtype rows, so deeper levels are folded again when it reopens.
	// Their checks survive because they are in `options`.
	const [isUnfolded, setUnfolded] = useState(false);
	// A type without an entry in `options` counts as checked.
	return (
		<>
			<View style={[styles.row, { paddingLeft: depth * INDENT }]}>
				<Checkbox
					checked={options[id] ?? true}
					isIndeterminate={isPartlyOn(type, options)}
					label={label}
					name={id}
					onChange={(_, isOn) => onSwitch(type, isOn)}
					style={styles.checkbox}
				/>
				{subtypes.length > 0 && (
					<Pressable
						accessibilityLabel={label}
						aria-expanded={isUnfolded}
						onPress={() => setUnfolded(!isUnfolded)}
						role="button"
						style={({ pressed }) => [styles.chevron, pressed && styles.pressed]}
					>
						<TurningChevron isTurned={isUnfolded} />
					</Pressable>
				)}
			</View>
			{isUnfolded &&
				subtypes.map((subtype) => (
					<TypeRows
						key={subtype.id}
						depth={depth + 1}
						onSwitch={onSwitch}
						options={options}
						type={subtype}
					/>
				))}
		</>
	);
}

/**
 * The indent for one level: a row at depth 2 starts at 2 * 30 = 60.
 */
const INDENT = 30;

const styles = StyleSheet.create({
	row: { flexDirection: 'row' },
	checkbox: { flex: 1 },
	chevron: { justifyContent: 'center', paddingHorizontal: 20 },
	pressed: { opacity: 0.75 },
});
