/**
 * Attributes for keyboards and screen readers. Only one day is a tab stop, and arrow keys move on
 * from there; otherwise the button would be hundreds of Tab presses away.
 */
export const dayAccess = (isSelected: boolean, isTabStop: boolean) => ({
	'aria-pressed': isSelected,
	tabIndex: isTabStop ? (0 as const) : (-1 as const),
});
