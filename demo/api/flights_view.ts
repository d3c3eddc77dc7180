/*
 * Lists the partners' offers for a booking token. Depending on the booking, the answer comes at
 * once, late or as an error, which lets the app show each case.
 */
import { text } from '../fields';
import { readBooking } from '../flights/Booking';
import { partnerOffers, wayToBook } from '../flights/partnerOffers';
import type { Operation } from '../Operation';

/**
 * In milliseconds.
 */
const slow = 8000;

export const GET: Operation = async ({ fields, context }) => {
	const booking = await readBooking(text(fields.tiny));
	if (!booking) return { success: false, message: 'Unknown booking' };
	const way = wayToBook(booking);
	if (way === 'failure') return new Response('No partner answered.', { status: 500 });
	if (way === 'slow') await new Promise((done) => setTimeout(done, slow));
	return partnerOffers(booking, new URL(context.req.url).origin);
};
