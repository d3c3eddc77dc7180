/** The list leaves this much free for the drawer's first line. */
export const COMPACT_HEIGHT = 35;
export const EXPANDED_HEIGHT = 300;
const WITHOUT_CHART = 120;

/** One past price makes no chart. */
export function visibleHeight(isExpanded: boolean, points: number) {
	if (!isExpanded) return COMPACT_HEIGHT;
	return points > 1 ? EXPANDED_HEIGHT : WITHOUT_CHART;
}
