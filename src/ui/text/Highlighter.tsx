import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { findWords } from './findWords';

type Props = TextProps & {
	textToHighlight: string;
	searchWords: readonly string[];
	highlightStyle?: StyleProp<TextStyle>;
	/** What a tap on a marked piece does, by the piece's exact text. */
	onPresses?: Readonly<Record<string, () => void>>;
	children?: ReactNode;
};

/** A text with some of its words in another style, and links where they have something to do. */
export function Highlighter({
	textToHighlight,
	searchWords,
	highlightStyle,
	onPresses,
	children,
	...text
}: Props) {
	return (
		<Text {...text}>
			{findWords(textToHighlight, searchWords).map(({ start, end, isMatch }) => {
				const piece = textToHighlight.slice(start, end);
				if (!isMatch) return piece;
				const onPress = onPresses?.[piece];
				return (
					<Text
						key={start}
						accessibilityRole={onPress && 'link'}
						onPress={onPress && (() => onPress())}
						style={highlightStyle}
					>
						{piece}
					</Text>
				);
			})}
			{children}
		</Text>
	);
}
