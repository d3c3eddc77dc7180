/** Phones' screen readers find the days by themselves if each can have the focus. */
export const dayAccess = (isSelected: boolean, _isTabStop: boolean) => ({
	'aria-selected': isSelected,
});
