import { warnInDevelopment } from '@/core/errors';
import type { HotelRates } from '@/core/prices/hotelPrices';

/** The stories of one place. */
export interface StoryGroup {
	title: string;
	/** URL of the round picture. */
	image_url: string;
	/** Never empty. */
	stories: readonly StoryItem[];
}

export interface StoryItem {
	/** URL of the full-screen picture. */
	image_url: string;
	/** A web page, or a link of this app or another. */
	readmore_url?: string | null;
	payload: StoryPayload;
}

/** The offer in a story; "unknown" for types from later versions of the backend. */
export type StoryPayload =
	FlightStoryPayload | HotelStoryPayload | ActivityStoryPayload | { type: 'unknown' };

export interface FlightStoryPayload {
	type: 'flight';
	src_city: string;
	dst_city: string;
	/** "YYYY-MM-DD", as `return_date`. */
	depart_date: string;
	/** Missing for one way. */
	return_date?: string | null;
	/** US cents, as `savings`. */
	price: number;
	savings?: number;
}

export interface HotelStoryPayload {
	type: 'hotel';
	name: string;
	price: HotelRates;
	/** Guest rating, out of 10. */
	rating?: number | null;
	/** The hotel's class. */
	stars?: number | null;
}

export interface ActivityStoryPayload {
	type: 'activity';
	name: string;
	description: string;
	/** A short text on the picture. */
	badge?: string;
	stars?: number;
	/** The number of ratings. */
	ratings?: number;
	/** US dollars per person. */
	price: number;
}

export interface StoriesResponse {
	/** Version of the reply's format: newer ones are for newer apps. */
	version?: number;
	stories?: readonly (Partial<StoryGroup> | null)[];
}

/** The groups that have at least one valid story. */
export const readStories = ({ version, stories = [] }: StoriesResponse): StoryGroup[] =>
	version === 1
		? stories
				.map((group) => ({
					title: group?.title ?? '',
					image_url: group?.image_url ?? '',
					stories: (group?.stories ?? []).flatMap(readStory),
				}))
				.filter((group) => group.stories.length > 0)
		: [];

/** The required fields of each type. */
const essentials = {
	flight: ['src_city', 'dst_city', 'depart_date', 'price'],
	hotel: ['name', 'price'],
	activity: ['name', 'price'],
};

function readStory(story: Partial<StoryItem> | null): StoryItem[] {
	const { image_url, readmore_url, payload } = story ?? {};
	if (typeof image_url !== 'string' || !payload) return [];
	const known = new Map(Object.entries(essentials)).get(payload.type);
	if (!known) {
		warnInDevelopment(`Unsupported payload type: ${payload.type}`);
		return [{ image_url, readmore_url, payload: { type: 'unknown' } }];
	}
	const members = new Map(Object.entries(payload));
	return known.every((name) => members.get(name) != null)
		? [{ image_url, readmore_url, payload }]
		: [];
}

/** "NY" for New York City, shown when a picture can't be loaded. */
export const initialsOf = (title: string) =>
	title
		.split(' ')
		.map(([first = '']) => first)
		.join('')
		.slice(0, 2)
		.toUpperCase();
