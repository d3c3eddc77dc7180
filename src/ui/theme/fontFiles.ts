/*
 * Maps each font family to its five Roboto files, one per alphabet, with the weights 400, 500, 700
 * and 900 from light to black. The family names come from `Fonts`, whose `mediumTwo` equals
 * `medium` and so needs no entry of its own. The paths are written out in full because bundlers
 * resolve `require` from literal strings.
 */
import { Fonts } from './theme';

/**
 * Each name is also part of the file names below. A new one makes the compiler ask for a file in
 * each family, whereas a family left out goes unnoticed, since the outer keys are plain strings.
 */
type Alphabet = 'latin' | 'latin-ext' | 'cyrillic' | 'greek' | 'vietnamese';

/** The browser's fonts, cut by alphabet: a page loads only what it shows. */
export const fontFiles: Record<string, Record<Alphabet, string>> = {
	[Fonts.light]: {
		latin: require('@fontsource/roboto/files/roboto-latin-400-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-400-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-400-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-400-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-400-normal.woff2'),
	},
	[Fonts.medium]: {
		latin: require('@fontsource/roboto/files/roboto-latin-500-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-500-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-500-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-500-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-500-normal.woff2'),
	},
	[Fonts.bold]: {
		latin: require('@fontsource/roboto/files/roboto-latin-700-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-700-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-700-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-700-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-700-normal.woff2'),
	},
	[Fonts.black]: {
		latin: require('@fontsource/roboto/files/roboto-latin-900-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-900-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-900-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-900-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-900-normal.woff2'),
	},
};
