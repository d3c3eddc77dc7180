import { queryOptions, useQuery } from '@tanstack/react-query';
import { useUserAuth } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { Router } from '@/core/backend/Router';
import {
	DEFAULT_SPONSORED_TIERS,
	readProgram,
	type SponsoredProgramResponse,
} from '@/core/user/SponsoredProgram';

/** A TikTok account that was linked by its name, and whether its owner has proved that it is theirs. */
type TikTokFallbackResponse = { username?: string | null; verified?: boolean | null };

export const tikTokFallbackAPIOptions = queryOptions({
	queryKey: ['TIKTOK_FALLBACK'],
	queryFn: ({ signal }) =>
		Router.requestJSON<TikTokFallbackResponse>('TIKTOK_FALLBACK', undefined, signal),
	meta: { reportAs: 'TIKTOK_FALLBACK' },
	// Whoever opens a screen with it sees how it stands now.
	gcTime: 0,
});

export const useTikTokFallbackAPI = ({ enabled = true } = {}) =>
	useQuery({ ...tikTokFallbackAPIOptions, enabled });

/** Whether the user has linked a TikTok account. Where that is done by its name, the proof may be missing. */
export function useIsTokTokLinked(): boolean {
	const isByName = useSwitch('isTikTokFallbackEnabled');
	const { isTikTokLinked } = useUserAuth();
	const { data } = useTikTokFallbackAPI({ enabled: isByName });
	return isByName ? !!data?.username : isTikTokLinked;
}

/** What the creator programme says to those with a linked account, and to those without. */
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

/** The creator programme and the user's part in it. */
export const useSponsoredAPI = ({ enabled = true } = {}) =>
	useQuery({ ...sponsoredQueryOptions(useIsTokTokLinked()), enabled });

/** How views become credit; there is always a ladder to show. */
export const useSponsoredAPITiers = () => ({
	data: useSponsoredAPI().data?.tiers ?? DEFAULT_SPONSORED_TIERS,
});
