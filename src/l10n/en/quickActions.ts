/**
 * Holds the English title and subtitle of a quick action for feedback.
 */
export const quickActions = {
	quick_actions_feedback_title: 'Something wrong?',
	quick_actions_feedback_subtitle: 'Please leave us feedback',
} as const;
