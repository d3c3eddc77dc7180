/*
 * Passes a title and a search query on to Highlighter, which finds and marks the matches.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Highlighter } from './Highlighter';

type Props = {
	title?: string;
	/**
	 * A plain string counts as one search word, spaces included: 'san juan' doesn't mark a lone
	 * "San".
	 */
	query?: string | readonly string[];
	style?: StyleProp<TextStyle>;
	highlightedStyle?: StyleProp<TextStyle>;
	numberOfLines?: number;
};

/** A title that shows what the user searched for. */
export function HighlightedText({
	title = '',
	query = [],
	style,
	highlightedStyle,
	numberOfLines = 1,
}: Props) {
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
