export const VISIBLE_WEEKS = 6;

/** The rows on show, also those of which only a part is. */
export function visibleWeeks(weeks: readonly string[][], offset: number, rowHeight: number) {
	// Browsers scroll by parts of a point.
	const first = Math.floor((Math.max(0, offset) + 1) / rowHeight);
	const end = Math.ceil((Math.max(0, offset) - 1) / rowHeight) + VISIBLE_WEEKS;
	return weeks.slice(first, end);
}

/** The day whose month the calendar names: near the top, where people look. */
export const shownDay = (visible: readonly string[][]) =>
	visible[visible.length % 2 === 0 ? 1 : 2]?.at(-1);
