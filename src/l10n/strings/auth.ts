/*
 * Groups the sign-in and registration texts under short property names. The plain entries call t
 * while the module loads and keep the result, whereas the banner header waits for a price and
 * calls t when invoked.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const auth = {
	register: t('auth_register'),
	signIn: t('auth_signin'),
	forgotPassword: t('auth_forgot_password'),
	continueWithEmail: t('auth_continue_with_email'),
	continueWithFacebook: t('auth_continue_with_facebook'),
	continueWithApple: t('auth_continue_with_apple'),
	continueWithGoogle: t('auth_continue_with_google'),
	continueWithTikTok: t('auth_continue_with_tiktok'),
	// Kept as a function because the price is unknown at load time; it is forwarded unchanged,
	// without currency formatting here.
	bannerHeader1: (price: MessageValue) => t('auth_banner_header_1', { price }),
	bannerHeader2: t('auth_banner_header_2'),
	header1: t('auth_header_1'),
	header2: t('auth_header_2'),
	emailAddress: t('auth_email_address'),
	password: t('auth_password'),
	alreadyHaveAnAccount: t('auth_already_have_account'),
	dontHaveAnAccount: t('auth_dont_have_account'),
	invalidEmailOrPassword: t('auth_invalid_email_or_password'),
	problemWithCredentials: t('auth_credentials_problem'),
};
