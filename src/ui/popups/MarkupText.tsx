import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { decodeCharacterReferences } from '@/core/text/markup';
import { Fonts } from '../theme/theme';

type MarkupStyle = 'bold' | 'italic' | 'underline';

/** A piece of text with one style. */
interface MarkupPiece {
	text: string;
	styles: MarkupStyle[];
}

const styleOf = new Map<string, MarkupStyle>([
	['b', 'bold'],
	['strong', 'bold'],
	['i', 'italic'],
	['em', 'italic'],
	['u', 'underline'],
]);

/** Line breaks between a block and its neighbours. */
const breaksOf = new Map([
	['p', 2],
	['div', 1],
	['ul', 1],
	['ol', 1],
	['li', 1],
]);

const tags = new RegExp(
	`(</?(?:${[...styleOf.keys(), ...breaksOf.keys(), 'br', 'span'].join('|')})(?:[\\s/][^<>]*)?>)`,
	'i',
);

/**
 * Parses the few tags that short texts from the backend may use. Attributes are ignored, and
 * unknown tags stay in the text: "Use code <SAVE10>" keeps its code.
 */
export function parseMarkup(markup: string): MarkupPiece[] {
	const pieces: MarkupPiece[] = [];
	const styles: MarkupStyle[] = [];
	/** One entry for each open list: the number of its last item, or undefined for bullets. */
	const lists: (number | undefined)[] = [];
	let breaks = 0;
	let isLineStart = true;
	/** The item's text follows on the same line, even if it is a paragraph. */
	let isAfterBullet = false;

	const addText = (text: string) => {
		const visible = isLineStart ? text.trimStart() : text;
		if (!visible) return;
		const last = pieces.at(-1);
		if (last && breaks > 0) last.text = last.text.trimEnd() + '\n'.repeat(breaks);
		pieces.push({ text: visible, styles: [...styles] });
		breaks = 0;
		isLineStart = false;
		isAfterBullet = false;
	};

	const startItem = () => {
		const number = lists.at(-1);
		if (number !== undefined) lists[lists.length - 1] = number + 1;
		addText(number === undefined ? '• ' : `${number + 1}. `);
		isLineStart = true;
		isAfterBullet = true;
	};

	// Every second part is one of the known tags.
	for (const [place, part] of markup.split(tags).entries()) {
		if (place % 2 === 0) {
			addText(decodeCharacterReferences(part));
			continue;
		}
		const isClosing = part[1] === '/';
		const tag = part.match(/\w+/)?.[0].toLowerCase() ?? '';

		const style = styleOf.get(tag);
		if (style && !isClosing) styles.push(style);
		if (style && isClosing && styles.includes(style)) styles.splice(styles.lastIndexOf(style), 1);

		if (tag === 'li') isAfterBullet = false;
		if (!isAfterBullet)
			breaks = tag === 'br' ? breaks + 1 : Math.max(breaks, breaksOf.get(tag) ?? 0);
		isLineStart ||= tag === 'br' || breaksOf.has(tag);

		if (tag === 'ul' || tag === 'ol') {
			if (isClosing) lists.pop();
			else lists.push(tag === 'ol' ? 0 : undefined);
		}
		if (tag === 'li' && !isClosing) startItem();
	}
	return pieces;
}

interface Props {
	children: string;
	style?: StyleProp<TextStyle>;
}

/** Renders a text from the backend with its inline markup. The only place that reads such tags. */
export function MarkupText({ children, style }: Props) {
	return (
		<Text style={style}>
			{parseMarkup(children).map(({ text, styles }, position) => (
				// The pieces have no id except their index.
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
