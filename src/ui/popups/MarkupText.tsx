import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Fonts } from '../theme/theme';
import { parseMarkup } from './parseMarkup';

interface Props {
	children: string;
	style?: StyleProp<TextStyle>;
}

/** Draws a text from outside with its inline markup: the one place where the app reads such tags. */
export function MarkupText({ children, style }: Props) {
	return (
		<Text style={style}>
			{parseMarkup(children).map(({ text, styles }, position) => (
				// The pieces have no identity but their place in the text.
				// biome-ignore lint/suspicious/noArrayIndexKey: see above
				<Text key={position} style={styles.map((name) => looks[name])}>
					{text}
				</Text>
			))}
		</Text>
	);
}

const looks = StyleSheet.create({
	bold: { fontFamily: Fonts.bold },
	italic: { fontStyle: 'italic' },
	underline: { textDecorationLine: 'underline' },
});
