import { Image } from 'expo-image';

/** Loads pictures that will be shown soon. One that fails will say so when it is shown. */
export function prefetchImages(urls: readonly string[]) {
	Image.prefetch([...urls]).catch(() => {});
}
