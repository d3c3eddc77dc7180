/**
 * Labels and greetings for an account. The labels for balance and views end in a space because the
 * value is added directly after them, and the catalogue tests insist on it. One greeting needs a
 * name, the other works without.
 */
export const accounts = {
	accounts_title: 'Account',
	accounts_balance: 'Balance: ',
	accounts_tiktok_views: 'Views: ',
	accounts_greeting: 'Hi {{name}}',
	accounts_greetings_traveler: 'Hi Traveler',
	accounts_share_text: 'Check out the Tarvolin app for actually cheap flights.',
	accounts_share_email_subject: 'Fly for less with Tarvolin',
} as const;
