import { useQuery } from '@tanstack/react-query';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { readStories, type StoriesResponse } from '../model/stories/StoryGroup';

/** What is asked for is an airport's code, or whatever is set from afar. */
export const useStoryGroups = (params: FormRecord | undefined) =>
	useQuery({
		queryKey: ['STORIES', params],
		queryFn: async ({ signal }) =>
			readStories(await Router.requestJSON<StoriesResponse>('STORIES', params, signal)),
		meta: { reportAs: 'RequestType.STORIES' },
		// Who reads on must not be moved by stories that come after all.
		refetchOnWindowFocus: false,
		staleTime: Number.POSITIVE_INFINITY,
	});
