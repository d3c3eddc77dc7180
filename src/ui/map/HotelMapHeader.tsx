/*
 * Stacks a hotel's name above the dates, both centred and each cut off after one line. The text is
 * white in every theme and there is no background here, so what lies behind must contrast with it.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

interface Props {
	hotelName: string;
	/** The stay. */
	dates: string;
	style?: StyleProp<ViewStyle>;
}

/** Heads the map of one hotel. */
export const HotelMapHeader = ({ hotelName, dates, style }: Props) => (
	<View style={style}>
		<Text numberOfLines={1} style={[styles.line, styles.name]}>
			{hotelName}
		</Text>
		<Text numberOfLines={1} style={[styles.line, styles.dates]}>
			{dates}
		</Text>
	</View>
);

const styles = StyleSheet.create({
	line: { color: Colors.white, textAlign: 'center' },
	name: { fontFamily: Fonts.medium, fontSize: 14 },
	dates: { fontFamily: Fonts.light, fontSize: 10 },
});
