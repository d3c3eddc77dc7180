/** What the backend says of a booking that went through; any part may be missing. */
export type FlightReservation = {
	/** Who fulfils the booking. */
	partner?: string;
	support_number?: string;
	email?: string;
	/** The airline's name for a completed booking. */
	record_locator?: string;
	/** Names a booking whose ticket is still to come. */
	reference?: string;
	/** A page that shows the reservation. */
	lookup_url?: string;
	/** 0: none; 2: free until midnight; else free within 24 hours. */
	refund?: number;
	/** `discount`: a share of 1. */
	hotel_promo?: { code?: string; discount?: number };
};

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
