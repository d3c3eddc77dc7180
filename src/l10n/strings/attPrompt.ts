/*
 * Resolves the title, subtitle, button label and three header and description pairs of a prompt
 * through t, once, when the module is first imported.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const attPrompt = {
	title: t('att_prompt_title'),
	subtitle: t('att_prompt_subtitle'),
	descriptionHeader1: t('att_prompt_description_header1'),
	description1: t('att_prompt_description1'),
	descriptionHeader2: t('att_prompt_description_header2'),
	description2: t('att_prompt_description2'),
	descriptionHeader3: t('att_prompt_description_header3'),
	description3: t('att_prompt_description3'),
	button: t('att_prompt_button'),
};
