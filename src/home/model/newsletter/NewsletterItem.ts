type Place = 'airport_Id' | 'city_Id' | 'city_Name';
type Highlight = `section_${'Image' | 'Para'}_${1 | 2 | 3 | 4}`;
type Entry = `item${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10}_${'icon' | 'header' | 'description'}`;

/** An article with the field names of the catalogue. Missing and empty fields aren't shown. */
export type NewsletterItem = { id: string } & {
	readonly [Member in
		| 'Type'
		| 'Date'
		| 'Whitelist'
		| 'headlineH1'
		| 'subheadH2'
		| 'hero_Image'
		| 'intro_Para'
		| 'upper_CTA'
		| 'header_Upper_CTA'
		| 'section_Head'
		| 'body_Head'
		| 'body_Subhead'
		| 'body_Suhead_2'
		| 'deals_Header'
		| 'deals_Flight_Subhead'
		| 'flight_CTA'
		| 'deals_Hotel_Subhead'
		| 'hotel_CTA'
		| Place
		| `${Place}_2`
		| Highlight
		| Entry]?: string | null;
};
