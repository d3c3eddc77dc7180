/** Spread into a button that marks the current choice: tells screen readers that it is selected. */
export const chosen = (isChosen: boolean) => ({ 'aria-selected': isChosen });
