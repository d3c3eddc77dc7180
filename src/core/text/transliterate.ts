/** Letters that don't fall apart into a plain letter and an accent, or not into the one wanted. */
const PLAIN_LETTERS: Record<string, string> = {
	ł: 'l',
	Œ: 'O',
	œ: 'o',
	'¥': 'Y',
	µ: 'u',
	Æ: 'A',
	Ð: 'D',
	Ø: 'O',
	ß: 's',
	æ: 'a',
	ð: 'o',
	ø: 'o',
};

/** "São Paulo" as "Sao Paulo", for addresses and slugs. */
export const transliterate = (text: string) =>
	text
		.replace(/[łŒœ¥µÆÐØßæðø]/g, (letter) => PLAIN_LETTERS[letter] ?? letter)
		.normalize('NFD')
		.replace(/\p{Diacritic}/gu, '');
