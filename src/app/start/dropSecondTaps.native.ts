/** On phones a closing screen keeps taps from what lies below. */
export const dropSecondTaps = () => () => {};
