/** @jest-environment node */
import { operations } from '../operations';

const hotel = 'hotel_id=8000494800001&checkin=2030-05-08&checkout=2030-05-11&num_rooms=2';

/**
 * Sends the fields in the query for GET and as a form body otherwise. A failed request gives the
 * bare status number instead of a body, which is what the check for 504 relies on.
 */
async function ask(file: string, fields: Record<string, string>, method = 'GET') {
	const form = new URLSearchParams(fields).toString();
	const response =
		method === 'GET'
			? await operations.request(`/${file}.php?${form}`)
			: await operations.request(`/${file}.php`, { method, body: form });
	return response.ok ? response.json() : response.status;
}

/** Opens the checkout for a refundable room that the app sells itself. */
async function openCheckout() {
	const { inventory_data } = await (await operations.request(`/hotel_detail.php?${hotel}`)).json();
	const [rate] = Object.values<{ contract_page_url: string }>(inventory_data.tarvolin.rate_data);
	// The greedy pattern removes everything up to the last `/api`, which leaves a path that
	// `operations.request` can take.
	const address = `${rate?.contract_page_url}&redirect=false`.replace(/^.*\/api/, '');
	return (await operations.request(address)).json();
}

const guest = {
	'guests[0][name_first]': 'Ada',
	'guests[0][name_last]': 'Lovelace',
	email: 'ada@example.com',
	card_number: '4012888888881881',
	cvc_code: '7391',
};

test('a lost answer is given again, and a code takes off what it promised', async () => {
	const { tiny } = await openCheckout();
	// The spaces and small letters are part of the test: the code is listed as `STAY10` and has to
	// be recognised all the same.
	const promo = { tiny, promo_code: ' stay10 ' };
	const { discount } = await ask('hotel_validate_promo_code', promo);
	expect(await ask('hotel_validate_promo_code', { tiny, promo_code: 'x' })).toEqual({
		success: false,
	});
	const order = { ...guest, ...promo };
	// This card holder gets the room but not the reply. The next request has the same token and no
	// such name, so it has to be answered with the reservation made here.
	expect(await ask('hotel_book', { ...order, card_holder: 'Ada Lost' }, 'POST')).toBe(504);
	const booking = await ask('hotel_book', order, 'POST');
	expect(await ask('hotel_book', order, 'POST')).toEqual(booking);

	// The capital letter differs from the address used for booking, so the lookup has to ignore
	// case.
	const name = { booking_id: String(booking.itinerary.id), email: 'Ada@example.com' };
	const reservation = await ask('hotel_reservation', name);
	const { room_info } = await ask('hotel_book', { ppn_bundle: tiny.split('.')[1] });
	expect(reservation).toMatchObject({ discount, price_details: room_info.price_details });
	expect(discount).toBeCloseTo(room_info.price_details.display_sub_total / 10, 2);
	// The last four digits, 1881, may be shown, but neither the start of the card number nor its
	// security code.
	expect(JSON.stringify(reservation)).not.toMatch(/401288|7391/);
	expect(await ask('hotel_reservation', { ...name, email: 'eve@example.com' })).toEqual({
		success: false,
	});
});

test("a room can be cancelled until 18:00 by the hotel's clock, and is sold as non-refundable after", async () => {
	const { tiny } = await openCheckout();
	const { itinerary } = await ask('hotel_book', { ...guest, tiny }, 'POST');
	// Sets the clock before both requests, so that the hotel's page and the kept reservation are
	// seen at the same moment.
	const seenAt = async (time: string) => {
		jest.useFakeTimers({ now: Date.parse(time) });
		const { inventory_data } = await (
			await operations.request(`/hotel_detail.php?${hotel}`)
		).json();
		const [room] = Object.values<{ details_summary: object }>(inventory_data.tarvolin.rate_data);
		const name = { booking_id: String(itinerary.id), email: guest.email };
		const { actions, important_information } = await ask('hotel_reservation', name);
		return { actions, rule: important_information[0].paragraph, ...room?.details_summary };
	};
	// Check-in is on 8 May, so free cancellation ends on 7 May at 18:00. This is one minute
	// before, in New York's summer time.
	expect(await seenAt('2030-05-07T17:59-04:00')).toMatchObject({
		actions: { cancel: expect.any(String) },
		rule: expect.stringContaining('until 18:00 on <b>2030-05-07'),
		cancellableUntil: '2030-05-07 18:00:00',
	});
	// Two minutes later the same reservation can't be cancelled any more, and the room on sale has
	// changed with it.
	expect(await seenAt('2030-05-07T18:01-04:00')).toMatchObject({
		actions: {},
		rule: expect.stringContaining('non-refundable'),
		is_cancellable: false,
		cancellableUntil: '0',
	});
});
