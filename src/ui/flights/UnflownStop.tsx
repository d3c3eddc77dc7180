/*
 * Draws a short line that ends in a hollow dot, with the struck-through airport code right-aligned
 * below it. It takes no time and holds no state; only the theme changes its look.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

interface Props {
	airportCode: string;
	style?: StyleProp<ViewStyle>;
}

/** Where the ticket leads after the traveller has left: struck through, at the end of a thin line. */
export function UnflownStop({ airportCode, style }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.stop, style]}>
			<View style={styles.track}>
				<View style={styles.line} />
				<View style={styles.dot} />
			</View>
			<Text numberOfLines={1} style={styles.airport}>
				{airportCode}
			</Text>
		</View>
	);
}

/**
 * One `line` colour serves both the line and the dot's border, so they read as a single shape.
 */
const palette = {
	light: { line: Colors.pinkishGrey, airport: Colors.battleshipGrey },
	dark: { line: DarkColors.dark_grey, airport: DarkColors.battleshipGrey },
};

/**
 * The line takes the width that the dot leaves free. At the minimum width of 30, the 7 wide dot
 * leaves 23, above the line's own minimum of 15.
 */
const getStyles = themedStyle(palette, ({ line, airport }) =>
	StyleSheet.create({
		stop: { alignItems: 'flex-end', minWidth: 30 },
		track: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row', height: 20 },
		line: { backgroundColor: line, flex: 1, height: 1, minWidth: 15 },
		dot: { borderColor: line, borderRadius: 4, borderWidth: 1, height: 7, width: 7 },
		airport: {
			color: airport,
			fontFamily: Fonts.light,
			fontSize: 12,
			lineHeight: 16,
			textDecorationLine: 'line-through',
		},
	}),
);
