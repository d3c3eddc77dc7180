import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

/** Lies on the photo of a hotel that has a rate of our own. */
export const DealNameTag = ({ style }: { style?: StyleProp<ViewStyle> }) => (
	<View style={[styles.tag, style]}>
		<Text style={styles.name}>{LocalizedStrings.deals.tarvolinRate}</Text>
	</View>
);

const styles = StyleSheet.create({
	tag: {
		backgroundColor: Colors.darkishPink,
		borderRadius: 3,
		paddingHorizontal: 10,
		paddingVertical: 5,
	},
	name: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 12, textAlign: 'center' },
});
