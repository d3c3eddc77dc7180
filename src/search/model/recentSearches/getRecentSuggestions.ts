import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { mapRecentSearchToSuggestion } from './searchRows';

/** The last searches of these kinds as rows; fewer than `count` when some can't be made any more. */
export const getRecentSuggestions = async (
	viewTypes: readonly SuggestionsViewType[],
	count: number,
) =>
	(await RecentSuggestionsCache.getAll(viewTypes, count)).flatMap(
		(search) => mapRecentSearchToSuggestion(search) ?? [],
	);
