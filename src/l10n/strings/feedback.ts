/*
 * Resolves the feedback form's labels and its sending and sent messages at load; the two field
 * labels read keys that end in placeholder.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const feedback = {
	title: t('feedback_title'),
	emailTextFieldLabel: t('feedback_email_text_field_placeholder'),
	contentTextFieldLabel: t('feedback_content_text_field_placeholder'),
	sendButtonTitle: t('feedback_send_button_title'),
	messageSending: t('feedback_message_sending'),
	messageSentConfirmationTitle: t('feedback_message_sent_confirmation_title'),
	messageSentConfirmation: t('feedback_message_sent_confirmation'),
};
