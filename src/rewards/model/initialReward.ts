/** The travel credit that everybody starts with who signs up. */
export const initialRewardInUSD = 10;
