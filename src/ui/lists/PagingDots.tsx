import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
	/** One dot for each item. */
	data: readonly unknown[];
	/** The scroll position in points. */
	scrollX: Animated.Value;
	/** The distance between two pages. */
	width: number;
	activeDotColor?: string;
	inActiveDotColor?: string;
	inActiveDotOpacity?: number;
	style?: StyleProp<ViewStyle>;
}

/** Shows which page is in view. Between two pages both dots are partly highlighted. */
export const PagingDots = ({ data, style, ...look }: Props) => (
	<View style={[styles.row, style]}>
		{Array.from(data.keys(), (index) => (
			<FadingDot index={index} key={index} {...look} />
		))}
	</View>
);

const grey = 'rgb(213, 192, 192)';

function FadingDot({
	index,
	scrollX,
	width,
	activeDotColor = grey,
	inActiveDotColor = grey,
	inActiveDotOpacity = 0.1,
}: Omit<Props, 'data' | 'style'> & { index: number }) {
	const inputRange = [(index - 1) * width, index * width, (index + 1) * width];
	const opacity = scrollX.interpolate({
		inputRange,
		outputRange: [inActiveDotOpacity, 1, inActiveDotOpacity],
		extrapolate: 'clamp',
	});
	const backgroundColor = scrollX.interpolate({
		inputRange,
		outputRange: [inActiveDotColor, activeDotColor, inActiveDotColor],
		extrapolate: 'clamp',
	});
	return <Animated.View style={[styles.dot, { backgroundColor, opacity }]} />;
}

const styles = StyleSheet.create({
	row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', margin: 4 },
	dot: { borderRadius: 4, height: 8, margin: 4, width: 8 },
});
