import { Image } from 'expo-image';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { pictureScheme } from './pictureScheme';

/** Repairs picture URLs from partners, and requests larger pictures for high-resolution screens. */
function fix(url: string | null | undefined, scheme = pictureScheme) {
	const complete = (url ?? '').replace(/^\/\//, scheme);
	if (DeviceProfile.screen.scale < 2) return complete;
	return complete
		.replace('max500', '840x630')
		.replace(/\?s=312x(&?)/, (_, more) => (more ? '?' : ''));
}

export const ImageURLHelper = { fix };

/**
 * Preloads pictures that will be shown soon, one after the other, so that they don't slow down the
 * picture on show. Errors are handled when a picture is shown.
 */
export async function prefetchImages(urls: readonly string[]) {
	for (const url of urls) await Image.prefetch(url).catch(() => {});
}
