import { prefetchImages } from '@/ui/remoteImages/ImageURLHelper';
import type { StoryItem } from '../../model/stories/StoryGroup';

/** Addresses that the device has been told of since the app started. */
const known = new Set<string>();

/** So that stories can begin as soon as they are shown. */
export function preloadPictures(stories: readonly StoryItem[]) {
	const urls = stories.map(({ image_url }) => image_url).filter((url) => !known.has(url));
	if (urls.length === 0) return;
	for (const url of urls) known.add(url);
	prefetchImages([...new Set(urls)]);
}
