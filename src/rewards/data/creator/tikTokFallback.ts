import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { textOf } from '@/core/backend/sentValues';
import { recordFailure } from '@/core/errors';
import { tikTokFallbackAPIOptions } from '@/queries/creatorProgram';
import { accepted, PROGRAM } from './linkState';

/** Reloads everything that depends on the linked account, without waiting for it. */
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
	async queryFn({ signal }) {
		const reply = Router.requestJSON<{ code: unknown }>(
			'TIKTOK_FALLBACK_VERIFY',
			undefined,
			signal,
		);
		return { code: textOf((await accepted(reply)).code) };
	},
	meta: { reportAs: 'TIKTOK_FALLBACK_VERIFY' },
	// The code stays valid while the user pastes it into TikTok, but each name has its own.
	staleTime: Number.POSITIVE_INFINITY,
	gcTime: 0,
});

/** The code that proves who owns the profile. */
export const useTikTokFallbackGetCodeAPI = () => useQuery(codeQuery);

/** Asks the backend to look for the code in the profile. */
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
