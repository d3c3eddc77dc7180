/*
 * Reads the texts about the app once, while the module loads, and keeps them as plain strings. The
 * chosen catalogue therefore has to be loaded before this is imported, and a later change of
 * language doesn't reach them.
 */
import { Localization } from '../Localization';

/**
 * Taken off its object, so `t` has to work without `this`.
 */
const { t } = Localization;

export const about = {
	title: t('about_title'),
	sectionHeader1: t('about_section_header_1'),
	sectionContent1: t('about_section_content_1'),
	section1ImageDiscount: t('about_section_1_image_discount'),
	section1FlightHeader: t('about_section_1_flight_header'),
	section1FlightOriginalTotal: t('about_section_1_original_total'),
	section1FlightTarvolinTotal: t('about_section_1_tarvolin_total'),
	sectionHeader2: t('about_section_header_2'),
	sectionContent2: t('about_section_content_2'),
	sectionHeader3: t('about_section_header_3'),
	sectionContent3: t('about_section_content_3'),
	sectionHeader4: t('about_section_header_4'),
	sectionContent4: t('about_section_content_4'),
};
