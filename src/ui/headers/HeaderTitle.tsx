import { StyleSheet, View } from 'react-native';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

/** Both lines have to fit into the system's header, which doesn't grow with the text. */
const LARGEST = 1.3;

/** The title of a screen with a navy header, with an optional subtitle. */
export const HeaderTitle = ({ title, subtitle }: { title: string; subtitle?: string }) => (
	<View style={styles.titles}>
		<FittedText
			accessibilityRole="header"
			maxFontSizeMultiplier={LARGEST}
			numberOfLines={subtitle ? 1 : 2}
			style={[styles.line, styles.title]}
		>
			{title}
		</FittedText>
		{!!subtitle && (
			<FittedText maxFontSizeMultiplier={LARGEST} style={[styles.line, styles.subtitle]}>
				{subtitle}
			</FittedText>
		)}
	</View>
);

const styles = StyleSheet.create({
	titles: { alignItems: 'center', gap: 2 },
	line: { color: Colors.white, textAlign: 'center' },
	title: { fontFamily: Fonts.medium, fontSize: 15 },
	subtitle: { fontFamily: Fonts.light, fontSize: 12 },
});
