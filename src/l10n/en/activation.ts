/**
 * Texts for verifying an account with a code sent by email, including sending it again and the
 * messages for failure. The keys start with "rewards_activation", not just with the name of this
 * object.
 */
export const activation = {
	rewards_activation_header: 'Verify your account',
	rewards_activation_subheader: 'Enter the code we sent to your email.',
	rewards_activation_logout: 'Log out',
	rewards_activation_activate: 'Verify',
	rewards_activation_resend_code: 'Resend code',
	rewards_activation_code_sent: 'Code sent',
	rewards_activation_invalid_code: 'Invalid code',
	rewards_activation_error: 'Error',
} as const;
