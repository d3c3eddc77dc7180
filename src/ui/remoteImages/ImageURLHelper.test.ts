/*
 * Checks the repair of picture URLs at different pixel densities.
 */
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { ImageURLHelper } from './ImageURLHelper';

// At scale 1 only the scheme is added. From 2 on, the first `max500` is replaced and `s=312x`
// removed, keeping later parameters.
test.each([
	[1, '//a/max500/b.jpg?s=312x', 'http://a/max500/b.jpg?s=312x'],
	[2, 'https://a/max500/max500.jpg?s=312x', 'https://a/840x630/max500.jpg'],
	[3, 'https://a/b.jpg?s=312x&q=1', 'https://a/b.jpg?q=1'],
])('at %i pixels per point %s becomes %s', (scale, url, fixed) => {
	const screen = jest.replaceProperty(DeviceProfile, 'screen', { width: 375, height: 800, scale });
	expect(ImageURLHelper.fix(url)).toBe(fixed);
	screen.restore();
});
