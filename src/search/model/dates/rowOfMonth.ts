/** The row with the first day of the date's month; -1 when the calendar doesn't reach it. */
export const rowOfMonth = (weeks: readonly string[][], date: string) =>
	weeks.findIndex((week) => week.includes(`${date.slice(0, 7)}-01`));
