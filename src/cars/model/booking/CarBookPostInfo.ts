import type { AddressComponents } from '@/booking/model/BillingAddress';
import type { ChildSeats } from './childSeats';

/**
 * The booking request. `payment.address.city` is sent as "payment[address][city]". Missing values
 * are left out, so nothing is ever null. Card number and code stay in memory.
 */
export type CarBookPostInfo = {
	source: 'ridevadir';
	/** From the contract. */
	book_token?: string;
	email?: string;
	/** Whether the traveller agrees to advertising. */
	marketing_selected: boolean;
	phone_number?: string;
	/** 1 requests a navigation system. */
	gps: 0 | 1;
	child_seats: ChildSeats;
	driver: {
		/** "YYYY-MM-DD" */
		birthday?: string;
		first_name?: string;
		last_name?: string;
	};
	payment: {
		address: { [Part in keyof AddressComponents]?: string };
		card_number?: string;
		cvc_code?: string;
		/** Two digits each. */
		expires: { month?: string; year?: string };
		/** The card holder's first name. */
		first_name?: string;
		last_name?: string;
	};
};
