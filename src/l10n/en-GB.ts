import type { MessageCatalog } from './MessageCatalog';

/** Only texts that differ in British English. All others fall back to English. */
const catalogue: Partial<MessageCatalog> = {
	about_section_content_3:
		'This example shows you how to save\n£90 by booking a flight to Dallas with\na stopover in Orlando.',
	about_section_content_4:
		'This is one of the top hotels in Las Vegas.\nEveryone else is charging £155/night.\nWe only charge £75/night.',
	rewards_how_it_works_step5: 'Up to £20 of travel credit*',
	rewards_landing_how_to_top_desc1: 'Earn up to £20 per booking',
	rewards_landing_how_to_top_desc2: 'Earn up to £20 per booking',
};

export default catalogue;
