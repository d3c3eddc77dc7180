import { queryOptions, useQuery } from '@tanstack/react-query';
import { useUserAuth } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { Router } from '@/core/backend/Router';
import { flagOf, textOf } from '@/core/backend/sentValues';
import {
	DEFAULT_SPONSORED_TIERS,
	readProgram,
	type SponsoredProgramResponse,
} from '@/core/user/SponsoredProgram';

/** A TikTok account linked by its name. `verified` if the user has proved that they own it. */
type TikTokFallbackResponse = { username: unknown; verified: unknown };

export const tikTokFallbackAPIOptions = queryOptions({
	queryKey: ['TIKTOK_FALLBACK'],
	async queryFn({ signal }) {
		const reply = await Router.requestJSON<TikTokFallbackResponse>(
			'TIKTOK_FALLBACK',
			undefined,
			signal,
		);
		return { username: textOf(reply.username), verified: flagOf(reply.verified) ?? false };
	},
	meta: { reportAs: 'TIKTOK_FALLBACK' },
	// Never cached, so that a screen always opens with the current state.
	gcTime: 0,
});

export const useTikTokFallbackAPI = ({ enabled = true } = {}) =>
	useQuery({ ...tikTokFallbackAPIOptions, enabled });

/**
 * Whether the user has linked a TikTok account. An account linked by its name may be unverified.
 */
export function useIsTokTokLinked(): boolean {
	const isByName = useSwitch('isTikTokFallbackEnabled');
	const { isTikTokLinked } = useUserAuth();
	const { data } = useTikTokFallbackAPI({ enabled: isByName });
	return isByName ? !!data?.username : isTikTokLinked;
}

/** The reply depends on whether an account is linked, so each state has its own cache entry. */
const sponsoredQueryOptions = (isLinked: boolean) =>
	queryOptions({
		queryKey: ['TIKTOK_SPONSORED', isLinked],
		queryFn: ({ signal }) =>
			Router.requestJSON<SponsoredProgramResponse>('TIKTOK_SPONSORED', undefined, signal).then(
				readProgram,
			),
		meta: { reportAs: 'useSponsoredAPI' },
		staleTime: 30_000,
	});

/** The creator programme with the user's videos and credit. */
export const useSponsoredAPI = ({ enabled = true } = {}) =>
	useQuery({ ...sponsoredQueryOptions(useIsTokTokLinked()), enabled });

/** The levels at which views earn credit. Never empty while loading. */
export const useSponsoredAPITiers = () => ({
	data: useSponsoredAPI().data?.tiers ?? DEFAULT_SPONSORED_TIERS,
});
