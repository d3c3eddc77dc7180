import { network } from '@/platform/network/network';
import { bookingFailure } from '../model/bookingAnswer';

/**
 * Sends the booking request and reads its reply. Throws `UnansweredBooking` if there may be a
 * booking despite the error.
 */
export async function sendBooking<Booking>(send: () => Promise<Booking>): Promise<Booking> {
	// Without a connection nothing is sent, so the booking can be tried again.
	if ((await network.isConnected()) === false) throw new Error('Network request failed');
	try {
		return await send();
	} catch (error) {
		throw bookingFailure(error);
	}
}
