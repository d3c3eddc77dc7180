/*
 * Checks how hotel searches share requests, reuse prefetched replies and read what the backend
 * sends. `Router.requestJSON` is replaced, so its call count tells whether a search reached the
 * backend or was served from memory. Searches, replies and cancellations are matched by the
 * content of the request, which is why `request()` may build a new object every time.
 */
import { Router } from '@/core/backend/Router';
import { HotelsAPI } from './HotelsAPI';

/**
 * Has just the three members without which `readHotel` drops a hotel.
 */
const hotel = { id: 1, name: 'Inn', location: { lat: 1, lng: 2 } };
const requestJSON = jest.spyOn(Router, 'requestJSON');
const answer = (reply: object) => requestJSON.mockResolvedValue(reply);

/** Each test uses its own city, since the cache outlives a test. */
let city_id = 0;
const stay = { checkin: '2030-05-01', checkout: '2030-05-03', num_rooms: 1 };
const request = () => ({ ...stay, city_id });

beforeEach(() => {
	city_id++;
	requestJSON.mockReset();
	answer({ success: true, hotels: [hotel] });
});

/**
 * Prefetches: with `clearCache` false, a reply that has hotels is kept for the next equal search.
 */
const ahead = () => HotelsAPI.fetchResults(request(), { clearCache: false });

test('equal searches share one request, even if their members are in another order', async () => {
	// The undefined `limit` doesn't count either, since `JSON.stringify` leaves it out of the key.
	const same = {
		city_id,
		limit: undefined,
		num_rooms: 1,
		checkout: '2030-05-03',
		checkin: '2030-05-01',
	};
	const replies = await Promise.all([
		HotelsAPI.fetchResults(request()),
		HotelsAPI.fetchResults(same),
	]);
	expect(replies[0]).toBe(replies[1]);
	expect(requestJSON).toHaveBeenCalledTimes(1);

	// The first search has ended and its reply wasn't kept, so this pair needs one new request,
	// the second in all. Both callers get its failure.
	requestJSON.mockRejectedValue(new Error('Timeout'));
	const failures = [HotelsAPI.fetchResults(request()), HotelsAPI.fetchResults(request())];
	for (const failure of failures) await expect(failure).rejects.toThrow('Timeout');
	expect(requestJSON).toHaveBeenCalledTimes(2);
});

test('a prefetched reply serves the next equal search, once and for a short time', async () => {
	const reply = await ahead();
	expect(await HotelsAPI.fetchResults(request())).toBe(reply);
	expect(requestJSON).toHaveBeenCalledTimes(1);
	// The search before took the kept reply and cleared it, so this one has to ask again.
	await HotelsAPI.fetchResults(request());
	expect(requestJSON).toHaveBeenCalledTimes(2);

	await ahead();
	// 11 minutes are past the 10 for which a kept reply may be used. The prefetch was the third
	// request, so this search makes the fourth.
	jest.useFakeTimers({ now: Date.now() + 11 * 60_000 });
	await HotelsAPI.fetchResults(request());
	expect(requestJSON).toHaveBeenCalledTimes(4);
});

// All three prefetches have to reach the backend. Had the empty reply been kept, the second would
// have returned it and never met the refusal.
test('an empty or refused prefetched reply is not used', async () => {
	answer({ hotels: [] });
	expect((await ahead()).hotels).toEqual([]);
	answer({ success: false, message: 'Too many searches', hotels: [hotel] });
	await expect(ahead()).rejects.toThrow('Too many searches');
	await ahead().catch(() => {});
	expect(requestJSON).toHaveBeenCalledTimes(3);
});

test('aborting rejects all callers, and the next search starts anew', async () => {
	// Stays pending until the signal fires, and for one call only: the search after the abort gets
	// the usual answer from `beforeEach`.
	requestJSON.mockImplementationOnce(
		(_type, _data, signal) =>
			new Promise((_, reject) => {
				signal?.addEventListener('abort', () => reject(new Error('Aborted')));
			}),
	);
	const waiting = [HotelsAPI.fetchResults(request()), HotelsAPI.fetchResults(request())];
	HotelsAPI.abort(request());
	// Starts before the rejection has reached the waiting callers. It still gets a request of its
	// own, because `abort` forgets the running search at once.
	const next = HotelsAPI.fetchResults(request());
	for (const search of waiting) await expect(search).rejects.toThrow('Aborted');
	expect((await next).hotels).toHaveLength(1);
});

test('a hotel that can’t be shown is left out, one that only lacks something stays', async () => {
	// `lat` is null, and one coordinate alone is no location.
	const lost = { id: 2, name: 'Nowhere', location: { lat: null, lng: 1 } };
	answer({
		hotels: { 0: null, 1: lost, 2: { ...hotel, id: 'three' }, 4: { ...hotel, chain_name: [] } },
	});
	const { hotels, amenities } = await HotelsAPI.fetchResults(request());
	// The chain name sent as an empty list is read as undefined, which `toEqual` treats like an
	// absent member.
	expect(hotels).toEqual([{ ...hotel, amenity_codes: [], photos: [], ratings: {} }]);
	expect(amenities).toEqual({});
});

// Only the two nightly rates lose their zeros, and without either of them the rates are dropped as
// a whole. Other members, such as `tarvolin_rate`, keep a 0.
test.each<[object, object | undefined]>([
	[[], undefined],
	[{ ridevadir_low_rate: null, tarvolin_new_rate: 0 }, undefined],
	[{ ridevadir_low_rate: '90.5', tarvolin_new_rate: 0 }, { ridevadir_low_rate: 90.5 }],
	[
		{ tarvolin_new_rate: 80, tarvolin_rate: 0 },
		{ tarvolin_new_rate: 80, tarvolin_rate: 0 },
	],
])('the rates %j are read as %j', async (rates, read) => {
	answer({ hotels: [{ ...hotel, rates }] });
	expect((await HotelsAPI.fetchResults(request())).hotels[0]?.rates).toEqual(read);
});

test('flags sent as numbers or texts become booleans, since a 0 would be drawn on the card', async () => {
	// The text '0' is the harder one: a string that isn't empty counts as true in JavaScript.
	const policy = { free_cancel: '0', is_cancellable: 0 };
	answer({
		hotels: [
			{ ...hotel, policy },
			{ ...hotel, policy: null },
		],
	});
	const { hotels } = await HotelsAPI.fetchResults(request());
	expect(hotels.map((read) => read.policy)).toEqual([
		{ free_cancel: false, is_cancellable: false },
		undefined,
	]);
});
