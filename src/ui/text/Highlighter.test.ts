/*
 * Checks how findWords cuts up a text, by joining its pieces again with brackets around the
 * matches. Lost or repeated characters would show as well.
 */
import { findWords } from './Highlighter';

const mark = (text: string, words: string[]) =>
	findWords(text, words)
		.map(({ start, end, isMatch }) =>
			isMatch ? `[${text.slice(start, end)}]` : text.slice(start, end),
		)
		.join('');

// In "Barcelona", 'barce' covers 0 to 5 and 'celo' 3 to 7, which makes one piece from 0 to 7.
// Matches that only touch stay separate.
test.each([
	['Paris', ['par'], '[Par]is'],
	['Paris', [''], 'Paris'],
	['', ['a'], ''],
	['San Juan, San José', ['san'], '[San] Juan, [San] José'],
	['You saved $100 (wow).', ['$100', '(wow).'], 'You saved [$100] [(wow).]'],
	['termsprivacy', ['privacy', 'terms'], '[terms][privacy]'],
	['Barcelona', ['barce', 'celo'], '[Barcelo]na'],
	['a+b/c a b', ['a+b/c'], '[a+b/c] a b'],
])('in %j the words %j are marked as %j', (text, words, marked) => {
	expect(mark(text, words)).toBe(marked);
});
