import { prefetchImages } from '@/ui/remoteImages/ImageURLHelper';
import type { StoryItem } from '../../model/stories/StoryGroup';

/** URLs that have already been preloaded since the app started. */
const known = new Set<string>();

/** Preloads the pictures of stories, so that they can start at once. */
export function preloadPictures(stories: readonly StoryItem[]) {
	const urls = stories.map(({ image_url }) => image_url).filter((url) => !known.has(url));
	if (urls.length === 0) return;
	for (const url of urls) known.add(url);
	prefetchImages([...new Set(urls)]);
}
