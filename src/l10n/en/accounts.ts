export const accounts = {
	accounts_title: 'Account',
	accounts_balance: 'Balance: ',
	accounts_tiktok_views: 'Views: ',
	accounts_greeting: 'Hi {{name}}',
	accounts_greetings_traveler: 'Hi Traveler',
	accounts_share_text: 'TODO accounts share text',
	accounts_share_email_subject: 'TODO accounts share email subject',
} as const;
