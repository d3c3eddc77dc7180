/*
 * Checks that a replaced parameter keeps its place and has its space encoded.
 */
import { urlWithParams } from './outsideLinks';

test('a parameter of an address is replaced, the others stay', () => {
	expect(urlWithParams('https://example.com/a?x=1&banner=yes', { banner: 'no way' })).toBe(
		'https://example.com/a?x=1&banner=no+way',
	);
});
