/*
 * Builds the newsletter's articles for a given origin, since their pictures need absolute
 * addresses. Each article is a flat object: helpers turn lists into numbered members, which are
 * spread into it beside the texts that several articles share. Release days stay relative here.
 * The newsletters module turns them into dates and looks up city ids from the airport codes.
 */
import type { NewsletterItem } from '@/home/model/newsletter/NewsletterItem';

/**
 * A relative day keeps the articles equally old whenever the demo runs: -2 is the day before
 * yesterday, 12 is still to come. Without `released` an article gets no `Date`. The member isn't
 * part of `NewsletterItem`, so `catalogue` takes it out before it replies.
 */
interface Article extends NewsletterItem {
	/** Days from today. */
	released?: number;
}

/** Names the members as the catalogue does: `item1_header`, `item2_header` … */
const numbered = (entries: [icon: string, header: string, description: string][]) =>
	Object.fromEntries(
		entries.flatMap(([icon, header, description], index) => [
			[`item${index + 1}_icon`, icon],
			[`item${index + 1}_header`, header],
			[`item${index + 1}_description`, description],
		]),
	);

/**
 * Text and picture share a number, which is the position in the list counted from 1. Removing or
 * inserting a text therefore renumbers all that follow and gives them other pictures: without the
 * second of Lisbon's four texts, the ferry would move from `section_Para_4` and `activity-4.jpg`
 * to number 3.
 */
const highlights = (pictures: string, texts: string[]) =>
	Object.fromEntries(
		texts.flatMap((text, index) => [
			[`section_Image_${index + 1}`, `${pictures}/activity-${index + 1}.jpg`],
			[`section_Para_${index + 1}`, text],
		]),
	);

/**
 * Spread into the articles that also have an `airport_Id`, and left out of those that lead
 * nowhere. A member that an article sets after the spread wins over the one from here.
 */
const deals = {
	deals_Header: 'Ready when you are',
	deals_Flight_Subhead: 'The lowest fare we know',
	flight_CTA: 'See this flight',
	deals_Hotel_Subhead: 'A good bed for the night',
	hotel_CTA: 'See all hotels',
};

/** Both layouts, and mistakes that occur in a catalogue written by hand. */
export function articles(origin: string): Article[] {
	// A folder without a slash at the end, because `highlights` adds the slash and the file name:
	// Lisbon's first picture is `/img/stories/lis/activity-1.jpg` below the origin.
	const pictures = (code: string) => `${origin}/img/stories/${code}`;
	// Unlike `pictures`, this gives the address of a whole file. The codes are in lower case, as
	// in the file names.
	const hero = (code: string) => `${origin}/cities_640/${code}.jpg`;
	// The articles aren't sorted by date, and the reply keeps this order. `Whitelist` is a string
	// that a reader has to parse, not an array. `northern-lights` and `for-testers` have the same
	// future date and differ in that string, so the pair shows what the whitelist changes. In
	// Lisbon's intro, `\\n` puts a backslash and an n into the text, not a line break.
	return [
		{
			id: 'lisbon-by-tram',
			Type: 'Standard',
			released: -2,
			Whitelist: '[]',
			headlineH1: 'Lisbon, one tram stop at a time',
			subheadH2: 'Seven hills, tiled walls and the best seat in town',
			hero_Image: hero('lis'),
			intro_Para:
				'Lisbon is steep, and its trams know it. Take the <b>28</b> before nine in the morning, sit on the left, and let the city come to you.\\n\\nGet off whenever something smells good. There will be another tram.',
			upper_CTA: 'Find a flight to Lisbon',
			section_Head: 'Worth getting off for',
			...highlights(pictures('lis'), [
				'Alfama at noon, when the laundry is out and the grills are lit.',
				'',
				'A bench above the river, with the whole town below.',
				'The last ferry back from the other bank, at dusk.',
			]),
			body_Suhead_2: 'Three things to know',
			...numbered([
				[
					'',
					'Good shoes',
					'The pavement is polished by five centuries of feet. After rain it is ice.',
				],
				['', 'Small change', 'Kiosks take cards now. The lady with the cherries does not.'],
				['', 'Late dinners', 'Before eight you will dine with the waiters.'],
			]),
			...deals,
			airport_Id: 'LIS',
			city_Name: 'Lisbon',
			airport_Id_2: 'OPO',
			city_Name_2: 'Porto',
		},
		{
			id: 'pack-light',
			Type: 'Listicle',
			released: -9,
			Whitelist: '',
			headlineH1: 'Ten days, one bag',
			subheadH2: 'How little you need, wherever you go',
			hero_Image: hero('dps'),
			body_Head: 'Leave half of it at home',
			body_Subhead: 'Then take out one more thing.',
			body_Suhead_2: 'What stays in the bag',
			...numbered([
				[
					'👟',
					'One pair on your feet',
					'The second pair is the heaviest thing that people never wear.',
				],
				['🧣', 'A large scarf', ''],
				[
					'🧼',
					'Soap for everything',
					'Hair, hands and the shirt in the sink: one bar does it all, and no one at security minds.',
				],
				['🔌', 'A plug with two holes', 'You will make friends at every gate.'],
			]),
			header_Upper_CTA: 'All packed?',
			upper_CTA: 'Show me where to go',
			...deals,
			airport_Id: 'ANY',
		},
		{
			id: 'new-york-for-free',
			Type: 'Listicle',
			released: -16,
			Whitelist: '[]',
			headlineH1: 'New York without a ticket',
			subheadH2: 'Four views that cost nothing',
			hero_Image: hero('nyc'),
			body_Head: 'The best seats are free',
			body_Subhead: 'Bring a sandwich.',
			body_Suhead_2: 'Look here',
			...numbered([
				[
					'',
					'The orange ferry',
					'It passes the statue every half hour, and nobody asks for a fare.',
				],
				['', 'The bridge at sunrise', 'Walk towards Manhattan, with the sun behind you.'],
				['', 'The old railway', 'A garden on stilts, with the avenues for a river.'],
				['', 'The island in the harbor', 'Hammocks, bicycles and the skyline in one picture.'],
			]),
			header_Upper_CTA: 'The city is waiting',
			upper_CTA: 'Find a flight',
			...deals,
			airport_Id: 'NYC',
			city_Name: 'New York',
			airport_Id_2: 'ORD',
			city_Name_2: 'Chicago',
		},
		{
			id: 'texas-twins',
			released: -30,
			Whitelist: 'null',
			headlineH1: 'Two towns, one airport',
			subheadH2: 'Skyscrapers for breakfast, cattle for lunch',
			hero_Image: `${origin}/img/stories/dfw/lost.jpg`,
			intro_Para: 'One has the towers, the other the boots. The train between them takes an hour.',
			upper_CTA: 'Fly there',
			...deals,
			airport_Id: 'DFW',
			city_Name: 'Dallas/Fort Worth',
		},
		{
			id: 'what-is-new',
			Whitelist: '[""]',
			headlineH1: 'Never shown to anybody',
		},
		{
			id: 'about-this-newsletter',
			headlineH1: 'About the Spotlight',
			subheadH2: 'Who writes it, and why there is no schedule',
			hero_Image: hero('kef'),
			intro_Para: 'We write when we come back from somewhere. That is the whole plan.',
		},
		{
			id: 'northern-lights',
			released: 12,
			Whitelist: '[]',
			headlineH1: 'Still a secret',
			subheadH2: 'Opens in twelve days',
			hero_Image: hero('tos'),
		},
		{
			id: 'for-testers',
			released: 12,
			Whitelist: '["robin@traveler.example"]',
			headlineH1: 'For Robin’s eyes only',
			subheadH2: 'An article that only testers see',
			hero_Image: hero('sea'),
			intro_Para: 'If you can read this, you are on the list.',
			upper_CTA: 'Fly to Seattle',
			...deals,
			airport_Id: 'SEA',
			city_Name: 'Seattle',
		},
	];
}
