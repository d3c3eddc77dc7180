/** Removes floating-point errors: 100 × 1.15 is slightly below 115 and has to become 115. */
export const exact = (value: number, decimals = 6) => Number(value.toFixed(decimals));

/** Rounds halves up. */
export const roundToCents = (amount: number) => Math.round(exact(amount * 100)) / 100;
