import type { ApiResponse } from '@/core/backend/ApiResponse';

/** US dollars. */
export type RewardsBalance = ApiResponse & {
	available_balance: number;
	locked_balance: number;
	total_payout: number;
	credit_spent: number;
};
