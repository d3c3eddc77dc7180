/*
 * Holds the feedback quick action's title and subtitle, looked up once.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const quickActions = {
	feedbackTitle: t('quick_actions_feedback_title'),
	feedbackSubtitle: t('quick_actions_feedback_subtitle'),
};
