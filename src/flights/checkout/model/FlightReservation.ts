import { fieldsOf, numberOf, textOf } from '@/core/backend/sentValues';

/** The reservation of a successful booking. Any part may be missing. */
export type FlightReservation = {
	/** The partner that fulfils the booking. */
	partner?: string;
	support_number?: string;
	email?: string;
	/** The airline's code for a completed booking. */
	record_locator?: string;
	/** Identifies a booking whose ticket is still to be issued. */
	reference?: string;
	/** The URL of a page that shows the reservation. */
	lookup_url?: string;
	/** 0: none; 2: free until midnight; otherwise free within 24 hours. */
	refund?: number;
	/** `discount`: a fraction, such as 0.1. */
	hotel_promo?: { code: string; discount: number };
};

/** Codes and phone numbers may come as numbers. */
export function readFlightReservation(sent: unknown): FlightReservation {
	const { hotel_promo, ...reservation } = fieldsOf(sent);
	const promo = fieldsOf(hotel_promo);
	const [code, discount] = [textOf(promo.code), numberOf(promo.discount)];
	return {
		partner: textOf(reservation.partner),
		support_number: textOf(reservation.support_number),
		email: textOf(reservation.email),
		record_locator: textOf(reservation.record_locator),
		reference: textOf(reservation.reference),
		lookup_url: textOf(reservation.lookup_url),
		hotel_promo: code && discount ? { code, discount } : undefined,
	};
}

/** Lets developers see the confirmation without a booking. */
export const sampleReservation: FlightReservation = {
	partner: 'PARTNER',
	support_number: '123SUPPORT',
	record_locator: 'RECORD_LOCATOR',
	reference: 'REFERENCE',
	lookup_url: 'https://example.com/reservation',
	email: 'support@example.com',
	hotel_promo: { code: 'SAMPLE', discount: 12.3 },
};
