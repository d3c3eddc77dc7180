export const activation = {
	rewards_activation_header: 'TODO rewards activation header',
	rewards_activation_subheader: 'TODO rewards activation subheader',
	rewards_activation_logout: 'TODO rewards activation logout',
	rewards_activation_activate: 'TODO rewards activation activate',
	rewards_activation_resend_code: 'TODO rewards activation resend code',
	rewards_activation_code_sent: 'TODO rewards activation code sent',
	rewards_activation_invalid_code: 'TODO rewards activation invalid code',
	rewards_activation_error: 'TODO rewards activation error',
} as const;
