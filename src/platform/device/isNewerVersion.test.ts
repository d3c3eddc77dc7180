/*
 * Covers numbers with unlike digit counts, where 14 beats 9, and versions of unlike length.
 */
import { isNewerVersion } from './isNewerVersion';

test.each([
	['3.14.0', '3.9.9', true],
	['3.14', '3.14.0', false],
	['3.14.0.1', '3.14.0', true],
	['2.99', '3.0', false],
])('%s is newer than %s: %s', (candidate, installed, answer) => {
	expect(isNewerVersion(candidate, installed)).toBe(answer);
});
