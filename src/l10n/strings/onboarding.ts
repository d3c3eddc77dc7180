/*
 * Provides the texts for the onboarding pages and for two prompts, notification permission and
 * attPrompt, as three independent exports. They share the one t taken from Localization, and their
 * lookups run once, when the module is first imported.
 */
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

/**
 * notificationPermission.ts exports an object of the same name with the same keys. The two are
 * separate objects, so an entry added or renamed in one does not appear in the other, and the
 * import path decides which one a screen reads.
 */
export const notificationPermission = {
	accept: t('notification_permission_accept'),
	accept2: t('notification_permission_accept2'),
	cancel: t('notification_permission_cancel'),
	openSettings: t('notification_permission_open_settings'),
	caption: t('notification_permission_caption'),
	title: t('notification_permission_title'),
	color: {
		title: t('notification_permission_color_title'),
		favoritesTitle: t('notification_permission_color_favorites_title'),
		favoritesDesc: t('notification_permission_color_favorites_desc'),
		priceUpdatesTitle: t('notification_permission_color_price_updates_title'),
		priceUpdatesDesc: t('notification_permission_color_price_updates_desc'),
		bestDealsTitle: t('notification_permission_color_best_deals_title'),
		bestDealsDesc: t('notification_permission_color_best_deals_desc'),
		accept: t('notification_permission_color_accept'),
		cancel: t('notification_permission_color_cancel'),
	},
};

/**
 * Headers and descriptions are paired by number: descriptionHeader1 belongs with description1, and
 * so on up to 3. Adding a section means adding both entries.
 */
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
