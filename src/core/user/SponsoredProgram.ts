import type { ApiResponse } from '@/core/backend/ApiResponse';
import {
	fieldsOf,
	flagOf,
	isMissing,
	listOf,
	numberOf,
	numbersIn,
	textOf,
} from '@/core/backend/sentValues';
import { convertPrice } from '@/core/prices/convertPrice';

/** A level of views at which a creator's videos earn travel credit. */
export interface SponsoredTier {
	/** Total views needed for this level. */
	tier: number;
	/** US dollars, like all credit of the programme. */
	credits: number;
}

/** Used until the backend has sent the current levels. */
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
	/** Address of the video; empty when it can't be opened. */
	link: string;
	/** Address of the preview picture. */
	thumbnail: string;
	views: number;
	/** Whether the video counts; absent during the review. */
	valid?: boolean;
	/** Why the video doesn't count, or not yet. */
	reason?: string;
}

export interface SponsoredProgramResponse {
	/** Totals of the creator's videos. */
	summary: {
		views?: number;
		/** Number of videos that count. */
		posts?: number;
		credits?: number;
		/** Age of these figures in seconds. */
		last_updated?: number;
	};
	/** In ascending order. */
	tiers?: readonly SponsoredTier[];
	/** `sso` is true if the account was linked by signing in there. */
	tiktok: { sso: boolean };
	posts: readonly SponsoredPost[];
}

type SentProgram = ApiResponse & {
	summary?: unknown;
	tiers?: unknown;
	tiktok?: unknown;
	posts?: unknown;
};

/** Throws if the reply is incomplete. A complete one always has `tiktok`. */
export function readProgram({
	summary,
	tiers,
	tiktok,
	posts,
	message,
}: SentProgram): SponsoredProgramResponse {
	if (!tiktok) throw new Error(message ?? 'The reply holds no programme.');
	return {
		summary: numbersIn(summary),
		tiers: isMissing(tiers) ? undefined : listOf(tiers).flatMap(readTier),
		tiktok: { sso: flagOf(fieldsOf(tiktok).sso) ?? false },
		posts: listOf(posts).flatMap(readPost),
	};
}

function readTier(sent: unknown): SponsoredTier[] {
	const { tier, credits } = numbersIn(sent);
	return tier === undefined || credits === undefined ? [] : [{ tier, credits }];
}

function readPost(sent: unknown): SponsoredPost[] {
	const { link, thumbnail, views, valid, reason } = fieldsOf(sent);
	const count = numberOf(views);
	if (count === undefined) return [];
	return [
		{
			link: textOf(link) ?? '',
			thumbnail: textOf(thumbnail) ?? '',
			views: count,
			valid: flagOf(valid),
			reason: textOf(reason),
		},
	];
}

/** The programme pays in whole US dollars, regardless of the app's currency. */
export const creditText = (credits = 0) => convertPrice(credits, {}, 1, 'USD');
