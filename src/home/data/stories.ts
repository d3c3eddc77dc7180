import { useQuery } from '@tanstack/react-query';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { readStories } from '../model/stories/StoryGroup';

/** `params` holds an airport code, or what the remote settings contain. */
export const useStoryGroups = (params: FormRecord | undefined) =>
	useQuery({
		queryKey: ['STORIES', params],
		queryFn: async ({ signal }) => readStories(await Router.requestJSON('STORIES', params, signal)),
		meta: { reportAs: 'RequestType.STORIES' },
		// New stories must not interrupt a user who is reading.
		refetchOnWindowFocus: false,
		staleTime: Number.POSITIVE_INFINITY,
	});
