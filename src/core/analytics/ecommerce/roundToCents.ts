import { exact } from '@/core/prices/exact';

/** Halves go up. */
export const roundToCents = (amount: number) => Math.round(exact(amount * 100)) / 100;
