/*
 * Reads the texts of the account page while the module loads, so the catalogue has to come first;
 * `greeting` alone waits for its value.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const accounts = {
	title: t('accounts_title'),
	balance: t('accounts_balance'),
	tiktokViews: t('accounts_tiktok_views'),
	// Looks the message up at the call; the property `name` has to match the placeholder.
	greeting: (name: MessageValue) => t('accounts_greeting', { name }),
	greetingsTraveler: t('accounts_greetings_traveler'),
	shareText: t('accounts_share_text'),
	shareEmailSubject: t('accounts_share_email_subject'),
};
