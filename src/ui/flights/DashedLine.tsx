/*
 * Draws the dashes as one SVG line centred in a box of the given thickness: at 1, it runs at y
 * 0.5.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

/** A dashed line as wide as its parent. */
export function DashedLine({ thickness = 1 }) {
	return (
		<View style={[styles.line, { height: thickness }]}>
			<Svg height={thickness} width="100%">
				<Line
					stroke="rgb(193, 201, 215)"
					strokeDasharray="4 4"
					strokeWidth={thickness}
					x1="0"
					x2="100%"
					y1={thickness / 2}
					y2={thickness / 2}
				/>
			</Svg>
		</View>
	);
}

/**
 * Grows along the parent's main axis, so the parent has to be a row.
 */
const styles = StyleSheet.create({ line: { flex: 1 } });
