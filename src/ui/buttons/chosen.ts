/** Spread into a button that marks what is in force or on show, for those who hear it. */
export const chosen = (isChosen: boolean) => (isChosen ? { 'aria-current': true } : {});
