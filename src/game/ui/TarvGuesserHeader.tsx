/*
 * Draws the game's icon and name in a row, or stacked and twice as large an icon when
 * `showVertical` is set. Later styles win: the column style replaces the row's direction and gap
 * but keeps its centring, and the caller's style comes last, so it can override both.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space } from '@/ui/theme/theme';

interface Props {
	/** Shows the name below the picture. */
	showVertical?: boolean;
	style?: StyleProp<ViewStyle>;
}

/** The game's name isn't translated. */
export const TarvGuesserHeader = ({ showVertical = false, style }: Props) => (
	<View style={[styles.row, showVertical && styles.column, style]}>
		<Picture size={showVertical ? 56 : 28} source={Images.tarvguesser.icon} />
		<Text accessibilityRole="header" style={[styles.name, showVertical && styles.large]}>
			TarvGuesser
		</Text>
	</View>
);

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
	column: { flexDirection: 'column', gap: Space.xs },
	name: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 18 },
	large: { fontSize: 28 },
});
