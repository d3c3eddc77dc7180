import type { AddressComponents } from '@/booking/model/BillingAddress';
import type { ChildSeats } from './childSeats';

/**
 * A booking as the backend takes it: `payment.address.city` travels as "payment[address][city]". What has
 * no value is left out, so nothing here is ever null. Card number and code live in memory only.
 */
export type CarBookPostInfo = {
	source: 'ridevadir';
	/** Of the contract. */
	book_token?: string;
	email?: string;
	/** Whether the traveller takes advertising. */
	marketing_selected: boolean;
	phone_number?: string;
	/** 1: a navigation system is wanted. */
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
		/** Of the card's holder. */
		first_name?: string;
		last_name?: string;
	};
};
