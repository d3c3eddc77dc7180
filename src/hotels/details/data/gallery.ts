import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useId, useState } from 'react';
import { placeAmongLeft } from '../model/gallery';

const GALLERY_POSITION_QUERY_KEY_PREFIX = 'gallery_position';

/**
 * The photo that all galleries with the same id show, remembered until another user signs in.
 * Without an id it belongs to one view.
 */
function useGallerySync(id?: string) {
	const cache = useQueryClient();
	const ownId = useId();
	const queryKey = [GALLERY_POSITION_QUERY_KEY_PREFIX, id ?? ownId];
	const { data } = useQuery<string>({
		queryKey,
		queryFn: skipToken,
		gcTime: id ? Number.POSITIVE_INFINITY : 0,
	});
	return [data, (photo: string) => cache.setQueryData(queryKey, photo)] as const;
}

interface Start {
	gallerySyncId?: string;
	/** Index of the photo shown first, unless a gallery with the same id already shows one. */
	initialIndex?: number;
}

/** State of one gallery: the photos that could be loaded, and the index of the visible one. */
export function useGallery(
	photos: readonly string[],
	{ gallerySyncId, initialIndex = 0 }: Start = {},
) {
	const [shown, show] = useGallerySync(gallerySyncId);
	const [lost, setLost] = useState<readonly string[]>([]);
	const left = photos.filter((photo) => !lost.includes(photo));
	const place = shown === undefined ? initialIndex : photos.indexOf(shown);
	return {
		photos: left,
		index: placeAmongLeft(place, photos, left),
		show(index: number) {
			const photo = left[index];
			if (photo) show(photo);
		},
		drop: (photo: string) => setLost((before) => [...before, photo]),
	};
}
