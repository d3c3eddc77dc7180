/**
 * Holds the English text shown for the progress of a booking.
 */
export const progress = {
	progress_booking_flights: 'Booking flights',
} as const;
