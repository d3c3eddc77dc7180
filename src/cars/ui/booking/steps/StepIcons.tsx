/*
 * Draws the round minus and plus buttons that change a count. Both wrap one shared drawing and
 * differ in the upright stroke and in the sign put before the label for screen readers.
 */
import { Pressable, StyleSheet } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import { Roles, useTheme } from '@/ui/theme/theme';

interface Props {
	/** The name of the counted thing, for screen readers. */
	label: string;
	disabled: boolean;
	onPress: () => void;
}

/**
 * With a hitSlop of 8 on each side, the touch area is 28 + 16 = 44 points wide.
 */
const SIZE = 28;

export const MinusIcon = ({ label, ...button }: Props) => (
	<StepIcon {...button} label={`− ${label}`} />
);

export const PlusIcon = ({ label, ...button }: Props) => (
	<StepIcon {...button} hasUpright label={`+ ${label}`} />
);

function StepIcon({ label, hasUpright, disabled, onPress }: Props & { hasUpright?: boolean }) {
	// The theme's pressed colour fills the circle. It is renamed because the style callback below
	// has a pressed of its own.
	const { pressed: ground, accent } = Roles[useTheme()];
	const line = { stroke: accent, strokeLinecap: 'round', strokeWidth: 1.5 } as const;
	// The drawing uses a 20-unit view box scaled by 28 / 20 = 1.4.
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			disabled={disabled}
			hitSlop={8}
			onPress={onPress}
			style={({ pressed }) => [disabled && styles.disabled, pressed && styles.pressed]}
		>
			<Svg height={SIZE} viewBox="0 0 20 20" width={SIZE}>
				<Circle cx={10} cy={10} fill={ground} r={10} />
				<Line {...line} x1={6} x2={14} y1={10} y2={10} />
				{hasUpright && <Line {...line} x1={10} x2={10} y1={6} y2={14} />}
			</Svg>
		</Pressable>
	);
}

const styles = StyleSheet.create({ disabled: { opacity: 0.3 }, pressed: { opacity: 0.7 } });
