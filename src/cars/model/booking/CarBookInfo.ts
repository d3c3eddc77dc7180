/*
 * Turns the untyped contract in a backend reply into a CarBookInfo, field by field. Missing
 * essentials make the whole contract undefined, while missing details become undefined, 0 or
 * false, and incomplete list entries are dropped. The readers for company, car and stop are shared
 * with the review of a booked car, so a change to them affects both.
 */
import {
	fieldsOf,
	flagOf,
	isMissing,
	listOf,
	numberOf,
	textOf,
	textsOf,
} from '@/core/backend/sentValues';
import type { RentalStop } from '../RentalLocation';
import { type RentalPrice, readRentalPrice } from './RentalPrice';

/** The current contract for an offer. */
export interface CarBookInfo {
	/** Sent back with the booking. */
	book_token: string;
	car: RentedCar & { child_seats: Readonly<Record<string, ChildSeatOffer>> };
	company: { name: string; logo?: string };
	pickup: ContractStop;
	dropoff: ContractStop;
	price: RentalPrice & {
		/** Whether the booking needs a payment card. */
		cc_required: boolean;
		/** The amount charged when booking. */
		pay_now?: number;
	};
	/** These texts contain HTML, like those of the policies. */
	important_information: readonly string[];
	booking_conditions: readonly string[];
	/** In `text`, "<br><br>" separates paragraphs. */
	policies: readonly { title: string; text: string }[];
}

export interface RentedCar {
	/** The model's name. */
	description?: string;
	image?: string;
	passengers?: number;
	bags?: number;
	transmission?: string;
	unlimited_mileage: boolean;
}

interface ChildSeatOffer {
	/** The seat is available if this is above 0. */
	available: number;
	name?: string;
	description?: string;
}

export interface ContractStop extends RentalStop {
	/** Times such as "08:00". */
	operation_hours: readonly { open: string; close: string }[];
}

/** Undefined if the reply lacks something that a booking needs. */
export function readCarBookInfo(sent: unknown): CarBookInfo | undefined {
	const contract = fieldsOf(sent);
	const book_token = textOf(contract.book_token);
	const company = readCompany(contract.company);
	// The total is only taken out to be checked below; readRentalPrice gets the price as it was
	// sent.
	const { total, pay_now, ...price } = fieldsOf(contract.price);
	const cc_required = flagOf(price.cc_required);
	const [pickup, dropoff] = [contract.pickup, contract.dropoff].map(readContractStop);
	// A cc_required of false is a valid answer, so it is compared with undefined. The car only has
	// to be present: its description may be missing.
	const isIncomplete = [contract.car, numberOf(total)].some(isMissing) || cc_required === undefined;
	// Checking company.name here also narrows its type, which the result needs as a string.
	if (isIncomplete || !book_token || !company.name || !pickup || !dropoff) return undefined;
	return {
		book_token,
		car: {
			...readRentedCar(contract.car),
			child_seats: readChildSeats(fieldsOf(contract.car).child_seats),
		},
		company: { ...company, name: company.name },
		pickup,
		dropoff,
		price: {
			...readRentalPrice(contract.price),
			cc_required,
			pay_now: numberOf(pay_now),
		},
		important_information: textsOf(contract.important_information),
		booking_conditions: textsOf(contract.booking_conditions),
		policies: listOf(contract.policies).flatMap((policy) => {
			const fields = fieldsOf(policy);
			const [title, text] = [textOf(fields.title), textOf(fields.text)];
			return title && text ? { title, text } : [];
		}),
	};
}

/** Prepaid offers are charged in full when booking, even if the contract doesn't say so. */
export const asPrepaid = (contract: CarBookInfo): CarBookInfo => {
	const { price } = contract;
	// Only an absent amount is replaced: with a total of 120, a missing pay_now becomes 120, but a
	// pay_now of 0 stays 0. The contract passed in is not changed.
	return { ...contract, price: { ...price, pay_now: price.pay_now ?? price.total } };
};

/**
 * The name may be undefined here. A contract without it is rejected by readCarBookInfo, but a
 * review accepts it.
 */
export function readCompany(sent: unknown) {
	const { name, logo } = fieldsOf(sent);
	return { name: textOf(name), logo: textOf(logo) };
}

export function readRentedCar(sent: unknown): RentedCar {
	const car = fieldsOf(sent);
	return {
		description: textOf(car.description),
		image: textOf(car.image),
		passengers: numberOf(car.passengers),
		bags: numberOf(car.bags),
		transmission: textOf(car.transmission),
		unlimited_mileage: flagOf(car.unlimited_mileage) ?? false,
	};
}

const readChildSeats = (sent: unknown) =>
	Object.fromEntries(
		Object.entries(fieldsOf(sent)).map(([kind, seat]) => {
			// A seat without a readable count gets 0 and so is unavailable, but its kind stays in
			// the record.
			const { available, name, description } = fieldsOf(seat);
			return [
				kind,
				{
					available: numberOf(available) ?? 0,
					name: textOf(name),
					description: textOf(description),
				},
			];
		}),
	);

/**
 * Accepts a stop without any details; whether that is enough is up to the caller.
 */
export function readStop(sent: unknown): RentalStop {
	const stop = fieldsOf(sent);
	return {
		airport: textOf(stop.airport),
		address: textOf(stop.address),
		city: textOf(stop.city),
		state: textOf(stop.state),
		zip_code: textOf(stop.zip_code),
		country: textOf(stop.country),
		date: textOf(stop.date),
		time: textOf(stop.time),
	};
}

function readContractStop(sent: unknown): ContractStop | undefined {
	const stop = readStop(sent);
	// Either an airport or an address is enough to find the desk. Without both, readCarBookInfo
	// gives up the whole contract.
	if (!stop.airport && !stop.address) return undefined;
	const operation_hours = listOf(fieldsOf(sent).operation_hours).flatMap((period) => {
		const fields = fieldsOf(period);
		const [open, close] = [textOf(fields.open), textOf(fields.close)];
		// A period with only one of its times, such as an opening at "08:00" without a closing, is
		// left out.
		return open && close ? { open, close } : [];
	});
	return { ...stop, operation_hours };
}
