import type { RentalStop } from '../RentalLocation';

/** US dollars, as a decimal number. */
export type Amount = string | number;

/** The contract of one offer, as it can be booked now. */
export interface CarBookInfo {
	/** Goes back with the booking. */
	book_token: string;
	car: ContractCar;
	company: { name: string; logo?: string | null };
	pickup: ContractStop;
	dropoff: ContractStop;
	price: RentalPrice & {
		/** Whether a payment card is needed to book. */
		cc_required: boolean;
		/** Charged when the car is booked. */
		pay_now?: Amount | null;
	};
	/** These hold markup, as the texts of the policies, whose paragraphs are parted by "<br><br>". */
	important_information?: readonly (string | null)[] | null;
	booking_conditions?: readonly (string | null)[] | null;
	policies?: readonly ({ title?: string | null; text?: string | null } | null)[] | null;
}

export interface RentedCar {
	/** Its model. */
	description?: string | null;
	image?: string | null;
	/** 0 or absent: unknown, as `bags`. */
	passengers?: number | string | null;
	bags?: number | string | null;
	transmission?: string | null;
	unlimited_mileage?: boolean | null;
}

export interface ContractCar extends RentedCar {
	child_seats?: Readonly<Record<string, ChildSeatOffer | null>> | null;
}

/** The child seats that the app knows. */
export type ChildSeat = 'booster' | 'toddler' | 'infant';

export interface ChildSeatOffer {
	/** The seat can be asked for when this is above 0. */
	available?: number | null;
	name?: string | null;
	description?: string | null;
}

export interface ContractStop extends RentalStop {
	/** Times of day. */
	operation_hours?: readonly ({ open?: string | null; close?: string | null } | null)[] | null;
}

/** What a rental costs, and when it is paid. */
export interface RentalPrice {
	total: Amount;
	pay_later?: Amount | null;
	/** How many days are charged at `rate`, the price of one. */
	days?: number | null;
	rate?: Amount | null;
	extra_hours?: number | string | null;
	extra_hours_rate?: Amount | null;
	/** Taxes and fees in all. */
	fees?: Amount | null;
	fees_breakdown?: readonly (Fee | null)[] | null;
}

export interface Fee {
	title: string;
	total: Amount;
}
