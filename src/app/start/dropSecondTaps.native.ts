/** On phones a closing screen blocks taps on the one below. */
export const dropSecondTaps = () => () => {};
