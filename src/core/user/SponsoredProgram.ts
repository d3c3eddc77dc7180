import type { ApiResponse } from '@/core/backend/ApiResponse';
import { convertPrice } from '@/core/prices/convertPrice';

/** A step of the ladder that turns the views of a creator's videos into travel credit. */
export interface SponsoredTier {
	/** Lifetime views that reach it. */
	tier: number;
	/** US dollars, as all credit of the programme. */
	credits: number;
}

/** Stands in until the backend has said which ladder is in force. */
export const DEFAULT_SPONSORED_TIERS: readonly SponsoredTier[] = [
	{ tier: 1, credits: 25 },
	{ tier: 25_000, credits: 50 },
	{ tier: 50_000, credits: 75 },
	{ tier: 100_000, credits: 100 },
	{ tier: 500_000, credits: 500 },
	{ tier: 1_000_000, credits: 1000 },
	{ tier: 5_000_000, credits: 5000 },
	{ tier: 10_000_000, credits: 10_000 },
];

/** A creator's video. */
export interface SponsoredPost {
	/** Its address; empty when it can't be opened. */
	link: string;
	/** Address of its picture. */
	thumbnail: string;
	views: number;
	/** Whether it counts; absent while that is being looked at. */
	valid?: boolean | null;
	/** Why it doesn't, or not yet. */
	reason?: string | null;
}

export interface SponsoredProgramResponse {
	/** What is known of the creator's videos together. */
	summary: {
		views?: number;
		/** How many count. */
		posts?: number;
		credits?: number;
		/** Seconds that these figures are old. */
		last_updated?: number;
	};
	/** From the lowest to the highest. */
	tiers?: readonly SponsoredTier[];
	/** `sso`: linked by signing in there. */
	tiktok: { sso: boolean };
	posts: readonly SponsoredPost[];
}

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** Every complete reply says how the account is linked. */
export function readProgram({
	summary,
	tiers,
	tiktok,
	posts,
	message,
}: ApiResponse & Sent<SponsoredProgramResponse>): SponsoredProgramResponse {
	if (!tiktok) throw new Error(message ?? 'The reply holds no programme.');
	return {
		summary: numbersOf(summary),
		tiers: tiers?.filter(isTier),
		tiktok,
		posts: (posts ?? []).filter(isPost).map((post) => ({
			...post,
			link: post.link ?? '',
			thumbnail: post.thumbnail ?? '',
		})),
	};
}

/** What isn't known may be missing or null. */
const numbersOf = (record?: object | null): Partial<Record<string, number>> =>
	Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => typeof value === 'number'));

const isTier = (tier: Sent<SponsoredTier> | null): tier is SponsoredTier =>
	typeof tier?.tier === 'number' && typeof tier.credits === 'number';

const isPost = (post: Sent<SponsoredPost> | null) => typeof post?.views === 'number';

/** The programme pays in whole US dollars, whatever currency the app shows. */
export const creditText = (credits = 0) => convertPrice(credits, {}, 1, 'USD');
