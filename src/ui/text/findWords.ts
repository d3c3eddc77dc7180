export type Piece = { start: number; end: number; isMatch: boolean };

/**
 * Cuts a text into the pieces that match one of the words and those between them. Words are taken
 * literally, whatever their case; where two overlap, they become one piece.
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
