import { Localization } from '../Localization';

const { t } = Localization;

export const onboarding = {
	next: t('onboarding_next'),
	start: t('onboarding_start'),
	skip: t('onboarding_skip'),
	page1: {
		title: t('onboarding_page1_title'),
		content: t('onboarding_page1_content'),
	},
	page2: {
		title: t('onboarding_page2_title'),
		content: t('onboarding_page2_content'),
	},
	page3: {
		title: t('onboarding_page3_title'),
		content: t('onboarding_page3_content'),
	},
	page4: {
		title: t('onboarding_page4_title'),
		content: t('onboarding_page4_content'),
	},
	compact: {
		topTitle1: t('onboarding_compact_top_title1'),
		topTitle2: t('onboarding_compact_top_title2'),
		bottomTitle1: t('onboarding_compact_bottom_title1'),
		bottomText1: t('onboarding_compact_bottom_text1'),
		bottomText2: t('onboarding_compact_bottom_text2'),
		bottomText2Highlight: t('onboarding_compact_bottom_text2_highlight'),
		signup: t('onboarding_compact_signup'),
	},
};
