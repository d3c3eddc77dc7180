import { Router } from '@/core/backend/Router';
import { type HotelSearchRequest, type HotelSearchResponse, readHotel } from './HotelResult';

/** Prices of a search that was sent ahead are still good for a while, but not for tomorrow. */
const FRESH = 10 * 60_000;

type Kept = { reply: HotelSearchResponse; time: number };
type Running = { reply: Promise<HotelSearchResponse>; cancellation: AbortController };

/** The same for the same question, in whatever order its members were written. */
const keyOf = (request: HotelSearchRequest) =>
	JSON.stringify(Object.fromEntries(Object.entries(request).sort(([a], [b]) => (a < b ? -1 : 1))));

const kept = new Map<string, Kept>();
const running = new Map<string, Running>();

/**
 * The backend's hotel search. Whoever asks the same question while it is being answered shares the
 * answer. Replies belong to all who asked: never sort them in place.
 */
export const HotelsAPI = {
	/**
	 * `clearCache` false is for a search sent ahead: its reply is kept for the next one that asks the
	 * same. Any other search forgets what was kept.
	 */
	async fetchResults(request: HotelSearchRequest, { clearCache = true } = {}) {
		const key = keyOf(request);
		const known = kept.get(key);
		if (clearCache) kept.clear();
		if (known && Date.now() - known.time < FRESH) return known.reply;

		const reply = await (running.get(key) ?? start(key, request)).reply;
		if (!clearCache && reply.hotels.length > 0) kept.set(key, { reply, time: Date.now() });
		return reply;
	},

	/** Everybody who waits for this search gets the error "Aborted". */
	abort(request: HotelSearchRequest) {
		const key = keyOf(request);
		running.get(key)?.cancellation.abort();
		running.delete(key);
	},
};

function start(key: string, request: HotelSearchRequest): Running {
	const cancellation = new AbortController();
	const search = { reply: send(request, cancellation.signal), cancellation };
	running.set(key, search);
	const end = () => {
		if (running.get(key) === search) running.delete(key);
	};
	search.reply.then(end, end);
	return search;
}

async function send(
	request: HotelSearchRequest,
	signal: AbortSignal,
): Promise<HotelSearchResponse> {
	const reply = await Router.requestJSON<HotelSearchResponse>('HOTEL_SEARCH', request, signal);
	const hotels = reply.success === false ? [] : (reply.hotels ?? []);
	return {
		...reply,
		hotels: hotels.flatMap((hotel) => readHotel(hotel) ?? []),
		amenities: reply.amenities ?? {},
	};
}
