import type { FlightReservation } from './FlightReservation';

/** For developers who want to see the confirmation without a booking. */
export const sampleReservation: FlightReservation = {
	partner: 'PARTNER',
	support_number: '123SUPPORT',
	record_locator: 'RECORD_LOCATOR',
	reference: 'REFERENCE',
	lookup_url: 'https://example.com/reservation',
	email: 'support@example.com',
	hotel_promo: { code: 'SAMPLE', discount: 12.3 },
};
