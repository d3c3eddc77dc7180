export const recovery = {
	rewards_recovery_header: 'TODO rewards recovery header',
	rewards_recovery_activate: 'TODO rewards recovery activate',
	rewards_recovery_code_sent: 'TODO rewards recovery code sent',
} as const;
