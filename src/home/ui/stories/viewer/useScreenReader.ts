/** Browsers don't tell whether a screen reader runs. */
export const useScreenReader = () => false;
