import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useId, useState } from 'react';
import { placeAmongLeft } from '../model/gallery';

const GALLERY_POSITION_QUERY_KEY_PREFIX = 'gallery_position';

/** The photo on show in all views with the same id, remembered until another user signs in; without an id it is the view's own. */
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
	/** Of the first photo on show, when there is none yet. */
	initialIndex?: number;
}

/** One view of some photos: those that could be had, and the place of the one on show. */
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
