/**
 * Holds the English texts for recovering an account, under keys that start with `rewards_`.
 */
export const recovery = {
	rewards_recovery_header: 'Recover your account',
	rewards_recovery_activate: 'Recover',
	rewards_recovery_code_sent: 'Recovery code sent',
} as const;
