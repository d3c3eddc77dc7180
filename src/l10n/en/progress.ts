export const progress = {
	progress_booking_flights: 'TODO progress booking flights',
} as const;
