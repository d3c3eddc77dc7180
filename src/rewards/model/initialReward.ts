/** Travel credit for signing up. */
export const initialRewardInUSD = 10;
