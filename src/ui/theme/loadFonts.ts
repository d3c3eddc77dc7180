import unicodeRanges from '@fontsource/roboto/unicode.json';
import { StyleSheet } from 'react-native';
// A type alone: the theme reads texts, and fonts load before the language of those is known.
import type { Fonts } from './theme';

type Face = (typeof Fonts)[keyof typeof Fonts];
type Alphabet = 'latin' | 'latin-ext' | 'cyrillic' | 'greek' | 'vietnamese';

/** The browser's fonts, cut by alphabet: a page loads only what it shows. */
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
 * Japanese, Chinese and Korean letters come from the system's fonts, and those are bold only where a
 * weight is asked for. Styles name the face alone, as phones want it: the weight joins the browser's
 * rule for that face.
 */
function askForWeights() {
	// Makes the rules, where no style has done so yet.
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
 * Makes the app's faces known to the browser and waits for their Latin letters. Other alphabets are
 * fetched once a text needs them.
 */
export async function loadFonts() {
	// The system's own faces serve where the browser takes no others.
	if (typeof FontFace === 'undefined') return;
	askForWeights();
	const loads = Object.entries(fontFiles).map(([family, files]) => {
		for (const [alphabet, file] of Object.entries(files)) {
			document.fonts.add(
				new FontFace(family, `url(${file}) format('woff2')`, {
					unicodeRange: new Map(Object.entries(unicodeRanges)).get(alphabet),
					// One file serves all weights, or the browser would thicken the bold face once more.
					weight: '100 900',
				}),
			);
		}
		return document.fonts.load(`16px ${family}`);
	});
	await Promise.allSettled(loads);
}
