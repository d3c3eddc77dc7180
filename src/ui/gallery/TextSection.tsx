/*
 * Shows the font faces, some typography styles, a highlighted search match and links inside a
 * sentence. The samples start from one themed text style and lay their own font or highlight over
 * it. The link handlers do nothing, so a tap leaves the page as it is.
 */
import { StyleSheet, Text } from 'react-native';
import { HighlightedText } from '../text/HighlightedText';
import { Highlighter } from '../text/Highlighter';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, Typography, themedStyle, useTheme } from '../theme/theme';
import { Sample, Section } from './Section';

/**
 * In a style list the later entry wins, so the face or typography has to follow `styles.text`. The
 * search sample has a query in lower case and "San" twice in its title: a match that minds the
 * case would find nothing. The keys of `onPresses` repeat the search words exactly.
 */
export function TextSection() {
	const styles = getStyles(useTheme());
	return (
		<Section title="Text">
			<Sample name="Faces">
				<Text style={[styles.text, { fontFamily: Fonts.light }]}>Light: 2 stops in Reykjavík</Text>
				<Text style={[styles.text, { fontFamily: Fonts.medium }]}>Medium: Київ, Αθήνα, Łódź</Text>
				<Text style={[styles.text, { fontFamily: Fonts.bold }]}>Bold: Đà Nẵng, Plovdiv</Text>
				<Text style={[styles.text, { fontFamily: Fonts.black }]}>Black: London to Lisbon</Text>
			</Sample>
			<Sample name="Typography">
				<Text style={[styles.text, Typography.caption]}>Caption</Text>
				<Text style={[styles.text, Typography.body]}>Body</Text>
				<Text style={[styles.text, Typography.body2]}>Body 2</Text>
			</Sample>
			<Sample name="What was searched for">
				<HighlightedText
					title="San Francisco, San José"
					query="san"
					style={styles.text}
					highlightedStyle={styles.marked}
				/>
			</Sample>
			<Sample name="Links in a sentence">
				<Highlighter
					textToHighlight="By booking you accept the Terms of Use and the Privacy Policy."
					searchWords={['Terms of Use', 'Privacy Policy']}
					onPresses={{ 'Terms of Use': () => {}, 'Privacy Policy': () => {} }}
					style={styles.text}
					highlightStyle={styles.marked}
				/>
			</Sample>
		</Section>
	);
}

/**
 * The highlight has the same color in both themes; the plain text changes.
 */
const palette = {
	light: { text: Colors.marine, marked: Colors.clearBlueTwo },
	dark: { text: DarkColors.marine, marked: Colors.clearBlueTwo },
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		text: { color: colors.text, fontFamily: Fonts.light, fontSize: 16, lineHeight: 24 },
		marked: { color: colors.marked, fontFamily: Fonts.medium },
	}),
);
