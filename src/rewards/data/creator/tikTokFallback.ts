import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { recordFailure } from '@/core/errors';
import { tikTokFallbackAPIOptions } from '@/queries/creatorProgram';
import { accepted, PROGRAM } from './linkState';

/** What an account that is linked by its name changes. It is read again behind whatever follows. */
function useReadAgain() {
	const queries = useQueryClient();
	return () => {
		queries.invalidateQueries({ queryKey: tikTokFallbackAPIOptions.queryKey });
		queries.invalidateQueries(PROGRAM);
	};
}

/** Links a TikTok account by its name. */
export const useTikTokFallbackLinkUserAPI = () =>
	useMutation({
		mutationKey: ['TIKTOK_FALLBACK_POST'],
		mutationFn: (account: { username: string }) =>
			recordFailure(
				'TIKTOK_FALLBACK_POST',
				accepted(Router.requestJSON('TIKTOK_FALLBACK_POST', account)),
			),
		onSuccess: useReadAgain(),
	});

const codeQuery = queryOptions({
	queryKey: ['TIKTOK_FALLBACK_VERIFY'],
	queryFn: ({ signal }) =>
		accepted(Router.requestJSON<{ code: string }>('TIKTOK_FALLBACK_VERIFY', undefined, signal)),
	meta: { reportAs: 'TIKTOK_FALLBACK_VERIFY' },
	// It stays the same while the user is away to paste it, and another name has another one.
	staleTime: Number.POSITIVE_INFINITY,
	gcTime: 0,
});

/** The code that proves whose profile it stands in. */
export const useTikTokFallbackGetCodeAPI = () => useQuery(codeQuery);

/** Lets the backend look for the code in the profile. */
export const useTikTokFallbackVerifyCodeAPI = () =>
	useMutation({
		mutationKey: ['TIKTOK_FALLBACK_VERIFY_POST'],
		mutationFn: () =>
			recordFailure(
				'TIKTOK_FALLBACK_VERIFY_POST',
				accepted(Router.requestJSON('TIKTOK_FALLBACK_VERIFY_POST')),
			),
		onSuccess: useReadAgain(),
	});
