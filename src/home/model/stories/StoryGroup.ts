import type { HotelRates } from '@/core/prices/hotelPrices';

/** The stories of one place. */
export interface StoryGroup {
	title: string;
	/** Address of the round picture. */
	image_url: string;
	/** At least one, in their order. */
	stories: readonly StoryItem[];
}

export interface StoryItem {
	/** Address of the picture that fills the screen. */
	image_url: string;
	/** On the web, or a link of this app or another. */
	readmore_url?: string | null;
	payload: StoryPayload;
}

/** What a story offers; later ones may be of a type that the app doesn't know yet. */
export type StoryPayload =
	FlightStoryPayload | HotelStoryPayload | ActivityStoryPayload | { type: 'unknown' };

export interface FlightStoryPayload {
	type: 'flight';
	src_city: string;
	dst_city: string;
	/** "YYYY-MM-DD", as `return_date`. */
	depart_date: string;
	/** One way has none. */
	return_date?: string | null;
	/** US cents, as `savings`. */
	price: number;
	savings?: number;
}

export interface HotelStoryPayload {
	type: 'hotel';
	name: string;
	price: HotelRates;
	/** What guests think, out of 10. */
	rating: number;
	/** The hotel's class. */
	stars: number;
}

export interface ActivityStoryPayload {
	type: 'activity';
	name: string;
	description: string;
	/** A short text on the picture. */
	badge?: string;
	stars?: number;
	/** How many there are. */
	ratings?: number;
	/** US dollars for one person. */
	price: number;
}
