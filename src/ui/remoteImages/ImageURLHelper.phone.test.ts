/*
 * Checks that phones complete addresses without a scheme with HTTPS.
 */
import { ImageURLHelper } from './ImageURLHelper';

test('phones load partners’ pictures over HTTPS', () => {
	expect(ImageURLHelper.fix('//partner.example/hotel.jpg')).toBe(
		'https://partner.example/hotel.jpg',
	);
});
