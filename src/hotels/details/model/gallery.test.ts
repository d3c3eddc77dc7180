/*
 * Pins down the gallery's index arithmetic and gesture limits, mostly with values right at a
 * boundary.
 */
import { closesGallery, judgeDrag, pageInView, placeAmongLeft, sanitizePhotoURLs } from './gallery';

test('duplicate photos are removed', () => {
	expect(sanitizePhotoURLs([' a ', 'a', '', null, 7, 'b'])).toEqual(['a', 'b']);
});

test.each([
	['C', 'ACD', 'C'],
	['C', 'ABD', 'B'],
	['C', 'ABC', 'C'],
	['C', 'D', 'D'],
	['A', 'BCD', 'B'],
	['gone', 'BCD', 'B'],
	['C', '', undefined],
])('with %s on show and %s left, %s is shown', (shown, left, next) => {
	// With C on show and ABD left, two photos up to C remain, so index 1 gives B. An unknown photo
	// has index -1, which is treated as 0.
	const photos = [...'ABCD'];
	expect(left[placeAmongLeft(photos.indexOf(shown), photos, [...left])]).toBe(next);
});

test.each([
	[7, 4],
	[-3, 0],
])('a gallery opened at photo %i of five begins with %i', (place, first) => {
	const photos = [...'ABCDE'];
	expect(placeAmongLeft(place, photos, photos)).toBe(first);
});

test('a page counts as visible from one half', () => {
	// At a width of 390, offset 195 is exactly half a page and still counts as page 0; 196 is page
	// 1.
	expect([0, 195, 196, 585, 586].map((offset) => pageInView(offset, 390))).toEqual([0, 0, 1, 1, 2]);
});

// The first row drifts more than 18 sideways but is still a pull, because pulling is judged first.
test.each([
	[22, 16, 'pull'],
	[20, 10, 'other'],
	[-19, 0, 'other'],
	[5, -40, 'unclear'],
	[17, 14, 'unclear'],
])('a drag by %i sideways and %i down: %s', (sideways, down, wish) => {
	expect(judgeDrag(sideways, down)).toBe(wish);
});

test('a long or a fast pull closes the gallery', () => {
	expect([closesGallery(100, 0), closesGallery(130, 0), closesGallery(30, 900)]).toEqual([
		false,
		true,
		true,
	]);
});
