/** Phones find the way from day to day by themselves, if each can have the focus. */
export const dayAccess = (isSelected: boolean, _isTabStop: boolean) => ({
	'aria-selected': isSelected,
});
