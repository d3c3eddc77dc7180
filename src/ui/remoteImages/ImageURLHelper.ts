import { Image } from 'expo-image';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Repairs what partners send as picture addresses, and asks for larger ones on fine screens. */
function fix(url: string | null | undefined, scheme = 'http://') {
	const complete = (url ?? '').replace(/^\/\//, scheme);
	if (DeviceProfile.screen.scale < 2) return complete;
	return complete
		.replace('max500', '840x630')
		.replace(/\?s=312x(&?)/, (_, more) => (more ? '?' : ''));
}

export const ImageURLHelper = { fix };

/** Loads pictures that will be shown soon. One that fails will say so when it is shown. */
export function prefetchImages(urls: readonly string[]) {
	Image.prefetch([...urls]).catch(() => {});
}
