import {
	fieldsOf,
	isMissing,
	listOf,
	numberOf,
	numbersIn,
	textOf,
} from '@/core/backend/sentValues';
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

interface StoriesResponse {
	version?: unknown;
	stories?: unknown;
}

/** Returns the groups that have at least one valid story. Newer versions are for newer apps. */
export const readStories = (reply: StoriesResponse): StoryGroup[] =>
	numberOf(reply.version) === 1
		? listOf(reply.stories)
				.map(fieldsOf)
				.map((group) => ({
					title: textOf(group.title) ?? '',
					image_url: textOf(group.image_url) ?? '',
					stories: listOf(group.stories).flatMap(readStory),
				}))
				.filter((group) => group.stories.length > 0)
		: [];

function readStory(sent: unknown): StoryItem[] {
	const { image_url, readmore_url, payload } = fieldsOf(sent);
	const offer = payload ? readPayload(fieldsOf(payload)) : undefined;
	if (typeof image_url !== 'string' || !offer) return [];
	return [{ image_url, readmore_url: textOf(readmore_url), payload: offer }];
}

/** Undefined if the offer lacks a required field of its type. */
function readPayload(sent: ReturnType<typeof fieldsOf>): StoryPayload | undefined {
	const { type } = sent;
	const [name, price] = [textOf(sent.name), numberOf(sent.price)];
	if (type === 'flight') {
		const [src_city, dst_city] = [textOf(sent.src_city), textOf(sent.dst_city)];
		const [depart_date, return_date] = [textOf(sent.depart_date), textOf(sent.return_date)];
		if (!src_city || !dst_city || !depart_date || price === undefined) return undefined;
		const savings = numberOf(sent.savings);
		return { type, src_city, dst_city, depart_date, return_date, price, savings };
	}
	if (type === 'hotel') {
		if (!name || isMissing(sent.price)) return undefined;
		const [rating, stars] = [numberOf(sent.rating), numberOf(sent.stars)];
		return { type, name, price: numbersIn(sent.price), rating, stars };
	}
	if (type === 'activity') {
		if (!name || price === undefined) return undefined;
		return {
			type,
			name,
			description: textOf(sent.description) ?? '',
			badge: textOf(sent.badge),
			stars: numberOf(sent.stars),
			ratings: numberOf(sent.ratings),
			price,
		};
	}
	warnInDevelopment(`Unsupported payload type: ${type}`);
	return { type: 'unknown' };
}

/** "NY" for New York City, shown when a picture can't be loaded. */
export const initialsOf = (title: string) =>
	title
		.split(' ')
		.map(([first = '']) => first)
		.join('')
		.slice(0, 2)
		.toUpperCase();
