/** Letters that Unicode doesn't take apart, as passports write them. */
const PASSPORT_LETTERS: Record<string, string> = {
	ß: 'ss',
	æ: 'ae',
	œ: 'oe',
	ø: 'oe',
	ł: 'l',
	đ: 'd',
	ð: 'd',
	þ: 'th',
	ı: 'i',
	ə: 'e',
	ħ: 'h',
	ŋ: 'n',
	ŧ: 't',
};

export function passportLetter(letter: string) {
	const plain = PASSPORT_LETTERS[letter.toLowerCase()];
	if (!plain || letter === letter.toLowerCase()) return plain ?? letter;
	return plain.charAt(0).toUpperCase() + plain.slice(1);
}

/** Tickets have no room for more. */
const MAX_LENGTH = 30;

/**
 * A name as tickets and cards have it, and as the backend expects it: "Jurgen", "ONeill", "Anne
 * Marie". Letters of other scripts stay, since only the traveller knows how the passport writes
 * them.
 */
export function ticketName(name = '') {
	const plain = name
		.replace(/['‘’ʻʼ`´·]/g, '')
		.normalize('NFKD')
		.replace(/\p{M}/gu, '')
		.replace(/\p{L}/gu, passportLetter)
		.replace(/[\s.,‐‑–-]+/g, ' ')
		.trim()
		.slice(0, MAX_LENGTH)
		.trimEnd();
	// Capital ß is rare: "GROß" is in capitals too.
	const isInCapitals = !/\p{Ll}/u.test(name.replaceAll('ß', ''));
	return isInCapitals ? plain.toUpperCase() : plain;
}
