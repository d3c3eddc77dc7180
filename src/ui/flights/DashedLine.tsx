import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

/** Fills the width that it is given. */
export function DashedLine() {
	return (
		<View style={styles.line}>
			<Svg height={1} width="100%">
				<Line
					stroke="rgb(193, 201, 215)"
					strokeDasharray="4 4"
					x1="0"
					x2="100%"
					y1="0.5"
					y2="0.5"
				/>
			</Svg>
		</View>
	);
}

const styles = StyleSheet.create({ line: { flex: 1, height: 1 } });
