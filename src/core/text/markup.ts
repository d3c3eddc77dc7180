/** A tag begins with "<" and a letter: "Children <12 stay free" is text. */
export const stripTags = (text: string) => text.replace(/<\/?[a-z][^>]*(>|$)/gi, '');

/** Removes the markers in the terms of car companies, such as "#FUEL_POLICY#". */
export const stripAnchors = (text: string) => text.replace(/#[A-Z_]+#/g, '');

/** The entity names of characters 160 to 255, in order. */
const latin =
	'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';

const named = new Map([
	...latin.split(' ').map((name, place) => [name, String.fromCharCode(160 + place)] as const),
	...Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", bull: '•', hellip: '…' }),
	...Object.entries({ ndash: '–', mdash: '—', euro: '€', trade: '™' }),
	...Object.entries({ lsquo: '‘', rsquo: '’', ldquo: '“', rdquo: '”' }),
]);

const lastCharacter = 0x10ffff;

/** Decodes "Fish &amp; chips". Unknown references stay as they are. */
export function decodeCharacterReferences(text: string): string {
	return text.replace(/&(?:#(x?)([\da-f]+)|(\w+));/gi, (reference, isHex, digits, name) => {
		if (name) return named.get(name) ?? reference;
		const code = Number(isHex ? `0x${digits}` : digits);
		return code > 0 && code <= lastCharacter ? String.fromCodePoint(code) : reference;
	});
}

/** Removes tags and decodes references, including tags that were written as references. */
export function plainText(markup: string) {
	const withoutMarkup = (text: string) => decodeCharacterReferences(stripTags(text));
	return withoutMarkup(withoutMarkup(markup)).trim();
}

/** The backend has some place names with broken encoding: "CancÃ³n" for "Cancón". */
export const replaceWindows1252 = (text: string) => text.replace('Ã³', 'ó');
