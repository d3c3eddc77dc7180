/** Drops what binary fractions add or take: 100 × 1.15 is a hair under 115 and must count as 115. */
export const exact = (value: number, decimals = 6) => Number(value.toFixed(decimals));

/** Halves go up. */
export const roundToCents = (amount: number) => Math.round(exact(amount * 100)) / 100;
