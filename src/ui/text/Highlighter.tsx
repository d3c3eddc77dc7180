import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';

type Props = TextProps & {
	textToHighlight: string;
	searchWords: readonly string[];
	highlightStyle?: StyleProp<TextStyle>;
	/** Tap handlers for the marked words, by their exact text. */
	onPresses?: Readonly<Record<string, () => void>>;
	children?: ReactNode;
};

/** A text with some of its words in another style, as links if they have a tap handler. */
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

type HighlightedTextProps = {
	title?: string;
	query?: string | readonly string[];
	style?: StyleProp<TextStyle>;
	highlightedStyle?: StyleProp<TextStyle>;
	numberOfLines?: number;
};

/** A title with the words that the user searched for highlighted. */
export function HighlightedText({
	title = '',
	query = [],
	style,
	highlightedStyle,
	numberOfLines = 1,
}: HighlightedTextProps) {
	return (
		<Highlighter
			textToHighlight={title}
			searchWords={typeof query === 'string' ? [query] : query}
			style={style}
			highlightStyle={highlightedStyle}
			numberOfLines={numberOfLines}
		/>
	);
}

type Piece = { start: number; end: number; isMatch: boolean };

/**
 * Splits a text into the pieces that match one of the words and those between them. Words are
 * matched literally, ignoring case; overlapping matches become one piece.
 */
export function findWords(text: string, words: readonly string[]): Piece[] {
	const matches = words
		.filter(Boolean)
		.flatMap((word) => [...text.matchAll(new RegExp(literal(word), 'giu'))])
		.map(({ index, 0: { length } }) => ({ start: index, end: index + length }))
		.sort((one, other) => one.start - other.start);

	const pieces: Piece[] = [];
	let end = 0;
	for (const match of matches) {
		const last = pieces.at(-1);
		if (last && match.start < end) {
			last.end = end = Math.max(end, match.end);
			continue;
		}
		if (match.start > end) pieces.push({ start: end, end: match.start, isMatch: false });
		pieces.push({ ...match, isMatch: true });
		end = match.end;
	}
	if (end < text.length) pieces.push({ start: end, end: text.length, isMatch: false });
	return pieces;
}

const literal = (word: string) => word.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
