import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { type HotelSearchRequest, type HotelSearchResponse, readHotel } from './HotelResult';

/** How long a prefetched reply may be used, in milliseconds. Its prices change. */
const FRESH = 10 * 60_000;

type Kept = { reply: HotelSearchResponse; time: number };
type Running = { reply: Promise<HotelSearchResponse>; cancellation: AbortController };

/** Equal for requests with the same members in any order. */
const keyOf = (request: HotelSearchRequest) =>
	JSON.stringify(Object.fromEntries(Object.entries(request).sort(([a], [b]) => (a < b ? -1 : 1))));

const kept = new Map<string, Kept>();
const running = new Map<string, Running>();

/**
 * The backend's hotel search. Equal searches share a running request and its reply: never sort the
 * reply in place.
 */
export const HotelsAPI = {
	/**
	 * `clearCache` false is for prefetching: the reply is kept for the next equal search. Any other
	 * search clears the kept replies.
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

	/** Rejects all callers that wait for this search with the error "Aborted". */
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
	const reply = acceptReply(
		await Router.requestJSON<HotelSearchResponse>('HOTEL_SEARCH', request, signal),
	);
	return {
		...reply,
		// PHP sends a list with gaps as an object.
		hotels: Object.values(reply.hotels ?? []).flatMap((hotel) => readHotel(hotel) ?? []),
		amenities: reply.amenities ?? {},
	};
}
