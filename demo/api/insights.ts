/*
 * Answers with two fixed figures, whatever the request contains.
 */
import type { Operation } from '../Operation';

export const GET: Operation = () => ({
	success: true,
	total_travelers: 301_482,
	success_rate: 0.9971,
});
