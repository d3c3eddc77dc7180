import unicodeRanges from '@fontsource/roboto/unicode.json';
import { fontFiles } from './fontFiles';

/**
 * Makes the app's faces known to the browser and waits for their Latin letters. Other alphabets are
 * fetched once a text needs them.
 */
export async function loadFonts() {
	// The system's own faces serve where the browser takes no others.
	if (typeof FontFace === 'undefined') return;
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
