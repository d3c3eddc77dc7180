/**
 * Holds the English texts that ask for a review; the message names the Play Store outright, not
 * through a placeholder.
 */
export const reviews = {
	reviews_alert_title: 'Enjoying Tarvolin?',
	reviews_alert_message: 'Recommend Tarvolin to others by leaving us a review in the Play Store!',
	reviews_alert_ok_button_title: 'Rate Now',
	reviews_alert_dismiss_button_title: 'Dismiss',
} as const;
