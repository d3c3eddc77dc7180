import { network } from '@/platform/network';
import { bookingFailure } from '../model/bookingAnswer';

/**
 * Sends the one request that books, and reads its answer. Fails with `UnansweredBooking` where there may be a
 * booking all the same.
 */
export async function sendBooking<Booking>(send: () => Promise<Booking>): Promise<Booking> {
	// What doesn't leave the device can be tried again.
	if ((await network.isConnected()) === false) throw new Error('Network request failed');
	try {
		return await send();
	} catch (error) {
		throw bookingFailure(error);
	}
}
