/** Stored with the last search and carried in links. */
export const DatePickerSelectionType = { ONE_WAY: 0, ROUND_TRIP: 1 } as const;

export type DatePickerSelectionType =
	(typeof DatePickerSelectionType)[keyof typeof DatePickerSelectionType];
