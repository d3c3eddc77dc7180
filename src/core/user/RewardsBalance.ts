/** US dollars. */
export type RewardsBalance = {
	/**
	 * A sum that is missing or null in the reply is read as 0.
	 */
	available_balance: number;
	locked_balance: number;
	total_payout: number;
	credit_spent: number;
};
