/**
 * How keyboards and screen readers meet a day. The Tab key stops at one of them and the arrow keys lead on
 * from there, or the button would be hundreds of keys away.
 */
export const dayAccess = (isSelected: boolean, isTabStop: boolean) => ({
	'aria-pressed': isSelected,
	tabIndex: isTabStop ? (0 as const) : (-1 as const),
});
