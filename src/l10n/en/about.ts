export const about = {
	about_title: 'About us',
	about_section_header_1: 'TODO about section header 1',
	about_section_content_1: 'TODO about section content 1',
	about_section_1_image_discount: '47% off',
	about_section_1_flight_header: 'Los Angeles to Copenhagen',
	about_section_1_original_total: 'Original Total',
	about_section_1_tarvolin_total: 'Tarvolin Total',
	about_section_header_2: 'TODO about section header 2',
	about_section_content_2: 'TODO about section content 2',
	about_section_header_3: 'TODO about section header 3',
	about_section_content_3:
		'This example shows you how to save\n£90 by booking a flight to Dallas with\na stopover in Orlando.',
	about_section_header_4: 'TODO about section header 4',
	about_section_content_4:
		'This is one of the top hotels in Las Vegas.\nEveryone else is charging £155/night.\nWe only charge £75/night.',
} as const;
