/**
 * Texts for a message to support, from the form's fields to the confirmation. Sending has its own
 * text, shown until the result is known.
 */
export const feedback = {
	feedback_title: 'Send us a message',
	feedback_email_text_field_placeholder: 'Email Address',
	feedback_content_text_field_placeholder: 'Your message',
	feedback_send_button_title: 'Send',
	feedback_message_sending: 'Sending',
	feedback_message_sent_confirmation_title: 'Success',
	feedback_message_sent_confirmation: 'Your message was sent!\nThanks for your feedback!',
} as const;
