/**
 * Holds the texts that present the service, as numbered sections in which each header belongs to
 * the content with the same number. The sections about a flight and a hotel name example prices in
 * dollars. British English replaces those two texts with amounts in pounds, so a change to either
 * one has to be made there as well.
 */
export const about = {
	about_title: 'About us',
	about_section_header_1: 'We find the travel deals that others miss.',
	about_section_content_1:
		'Tarvolin makes it easy for you to find the best rates on airfare and hotels.\nWe exist solely to save you money.',
	about_section_1_image_discount: '47% off',
	about_section_1_flight_header: 'Los Angeles to Copenhagen',
	about_section_1_original_total: 'Original Total',
	about_section_1_tarvolin_total: 'Tarvolin Total',
	about_section_header_2: 'Same trip, lower price',
	about_section_content_2:
		'Other booking sites can charge hundreds of dollars more for the very same trip.',
	about_section_header_3: 'Flights the airlines don’t want you to see',
	about_section_content_3:
		'This example shows you how to save $120 by booking a flight to Dallas with a stopover in Orlando.',
	about_section_header_4: 'Hotel rates you won’t find elsewhere',
	about_section_content_4:
		'This is one of the top hotels in Las Vegas. Everyone else is charging $200/night. We only charge $100/night.',
} as const;
