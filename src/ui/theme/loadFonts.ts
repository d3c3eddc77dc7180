import unicodeRanges from '@fontsource/roboto/unicode.json';
import { StyleSheet } from 'react-native';
// Import only the type: the theme reads texts, and the language isn't known yet.
import type { Fonts } from './theme';

type Face = (typeof Fonts)[keyof typeof Fonts];
type Alphabet = 'latin' | 'latin-ext' | 'cyrillic' | 'greek' | 'vietnamese';

/** The browser's font files, by alphabet: a page loads only the ones that it shows. */
const fontFiles: Record<Face, Record<Alphabet, string>> = {
	'Roboto-Light': {
		latin: require('@fontsource/roboto/files/roboto-latin-400-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-400-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-400-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-400-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-400-normal.woff2'),
	},
	'Roboto-Medium': {
		latin: require('@fontsource/roboto/files/roboto-latin-500-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-500-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-500-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-500-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-500-normal.woff2'),
	},
	'Roboto-Bold': {
		latin: require('@fontsource/roboto/files/roboto-latin-700-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-700-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-700-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-700-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-700-normal.woff2'),
	},
	'Roboto-Black': {
		latin: require('@fontsource/roboto/files/roboto-latin-900-normal.woff2'),
		'latin-ext': require('@fontsource/roboto/files/roboto-latin-ext-900-normal.woff2'),
		cyrillic: require('@fontsource/roboto/files/roboto-cyrillic-900-normal.woff2'),
		greek: require('@fontsource/roboto/files/roboto-greek-900-normal.woff2'),
		vietnamese: require('@fontsource/roboto/files/roboto-vietnamese-900-normal.woff2'),
	},
};

const weights = new Map<string, string>(
	Object.entries({
		'Roboto-Light': '400',
		'Roboto-Medium': '500',
		'Roboto-Bold': '700',
		'Roboto-Black': '900',
	} satisfies Record<Face, string>),
);

/**
 * Chinese, Japanese and Korean letters use system fonts, which are only bold with a font weight.
 * Styles set only the font family, as phones need it, so add the weight to the browser's CSS rule
 * for that family.
 */
function askForWeights() {
	// Creates the rules if no style has done so yet.
	StyleSheet.create(
		Object.fromEntries([...weights.keys()].map((fontFamily) => [fontFamily, { fontFamily }])),
	);
	for (const { cssRules } of document.styleSheets) {
		for (const rule of cssRules) {
			const weight = rule instanceof CSSStyleRule && weights.get(rule.style.fontFamily);
			if (weight) rule.style.fontWeight = weight;
		}
	}
}

/**
 * Registers the app's fonts with the browser and waits for their Latin letters. Other alphabets are
 * loaded when a text needs them.
 */
export async function loadFonts() {
	// Without `FontFace` the browser uses system fonts.
	if (typeof FontFace === 'undefined') return;
	askForWeights();
	const loads = Object.entries(fontFiles).map(([family, files]) => {
		for (const [alphabet, file] of Object.entries(files)) {
			document.fonts.add(
				new FontFace(family, `url(${file}) format('woff2')`, {
					unicodeRange: new Map(Object.entries(unicodeRanges)).get(alphabet),
					// One file contains all weights. Without this the browser would make the bold font even
					// bolder.
					weight: '100 900',
				}),
			);
		}
		return document.fonts.load(`16px ${family}`);
	});
	await Promise.allSettled(loads);
}
