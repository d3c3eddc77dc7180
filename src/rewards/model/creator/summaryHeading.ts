/*
 * Chooses between three texts: no videos yet, no tier reached, or the highest tier reached with
 * its credit.
 */
import { customCompactFormat } from '@/core/text/numbers';
import {
	creditText,
	type SponsoredProgramResponse,
	type SponsoredTier,
} from '@/core/user/SponsoredProgram';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { tiersAround } from './ladder';

const { summary: texts } = LocalizedStrings.profile.tiktok;
const { tarvolinHashtag } = LocalizedStrings.flights.booking.confirmation.tiktok.landing;

/** The creator's progress as a text, and the words to highlight. */
export function summaryHeading(
	{ posts, views = 0 }: SponsoredProgramResponse['summary'],
	tiers: readonly SponsoredTier[],
): { text: string; highlights: string[] } {
	// Comes first, so views without posts are ignored.
	if (!posts) {
		const highlight = texts.noVideosHighlight;
		return { text: texts.noVideos(highlight), highlights: [highlight, tarvolinHashtag] };
	}
	const { reached, next } = tiersAround(tiers, views);
	// Before the first tier this is the one to aim for; 0 only if there are no tiers.
	const compact = customCompactFormat((reached ?? next)?.tier ?? 0);
	// Found in the text only if the translation keeps both parts together in this order.
	const name = `${texts.tier} ${compact}`;
	if (!reached) return { text: texts.nextUpTier(texts.tier, compact), highlights: [name] };
	const credit = creditText(reached.credits);
	return {
		text: texts.tierLevel(texts.tier, compact, credit),
		highlights: [name, credit],
	};
}
