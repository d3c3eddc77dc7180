/** Of all days the Tab key stops at one, and the arrow keys lead on from there: the button is a few keys away. */
export const tabStop = (isStop: boolean) => ({ tabIndex: isStop ? (0 as const) : (-1 as const) });
