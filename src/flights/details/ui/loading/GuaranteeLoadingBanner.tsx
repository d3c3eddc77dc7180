/*
 * Draws a centred banner with a shield badge, a question and an answer in which the product name
 * stands out. It takes its strings from the guarantee texts and has no props or state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

export function GuaranteeLoadingBanner() {
	const { productName, loading } = LocalizedStrings.guarantee;
	// The first line break becomes a space. Text and search word share this string, as a
	// difference would leave the name without its highlight.
	const name = productName.replace('\n', ' ');
	return (
		<View style={styles.banner}>
			<Picture size={30} source={Images.guarantee.shieldBadge} style={styles.badge} />
			<Text style={styles.text}>{loading.worried}</Text>
			<Highlighter
				highlightStyle={styles.name}
				searchWords={[name]}
				style={styles.text}
				textToHighlight={loading.covered(name)}
			/>
		</View>
	);
}

/**
 * These colours are fixed and do not follow the theme.
 */
const styles = StyleSheet.create({
	banner: {
		alignItems: 'center',
		alignSelf: 'stretch',
		backgroundColor: Colors.cosmicLatte,
		marginTop: 40,
		paddingHorizontal: 20,
		paddingVertical: 40,
	},
	badge: { marginBottom: 16 },
	text: {
		color: Colors.denimBlue,
		fontFamily: Fonts.light,
		fontSize: 26,
		lineHeight: 30,
		textAlign: 'center',
	},
	name: { fontFamily: Fonts.medium },
});
