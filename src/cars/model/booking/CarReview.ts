import {
	fieldsOf,
	flagOf,
	isMissing,
	numberOf,
	textOf,
	textsOf,
	updated,
} from '@/core/backend/sentValues';
import type { RentalStop } from '../RentalLocation';
import { type RentedCar, readCompany, readRentedCar, readStop } from './CarBookInfo';
import { type RentalPrice, readRentalPrice } from './RentalPrice';

/** A booked car. */
export interface CarReview {
	/** "CONFIRMED"; any other status means that the booking is cancelled. */
	status: string;
	car: RentedCar;
	company: { name?: string; logo?: string };
	driver: { first_name?: string; last_name?: string };
	pickup: RentalStop;
	dropoff: RentalStop;
	price: RentalPrice & {
		/** "online": the booking can be cancelled in the app. */
		cancellation_method?: string;
		/** Cancellation is possible under conditions. Absent if only `free_cancellation` is known. */
		allow_cancellation?: boolean;
		free_cancellation: boolean;
	};
	/** These texts contain HTML. */
	important_information: readonly string[];
}

const required = ['car', 'company', 'driver', 'dropoff', 'pickup', 'price', 'status'];

/** Undefined if the reply is incomplete. */
export function readCarReview(sent: unknown): CarReview | undefined {
	const review = fieldsOf(sent);
	if (required.some((name) => isMissing(review[name]))) return undefined;
	const { first_name, last_name } = fieldsOf(review.driver);
	const price = fieldsOf(review.price);
	return {
		status: textOf(review.status) ?? '',
		car: readRentedCar(review.car),
		company: readCompany(review.company),
		driver: { first_name: textOf(first_name), last_name: textOf(last_name) },
		pickup: readStop(review.pickup),
		dropoff: readStop(review.dropoff),
		price: {
			...readRentalPrice(price),
			pay_later: numberOf(price.pay_later) ?? 0,
			cancellation_method: textOf(price.cancellation_method),
			allow_cancellation: flagOf(price.allow_cancellation),
			free_cancellation: flagOf(price.free_cancellation) ?? false,
		},
		important_information: textsOf(review.important_information),
	};
}

/** Updates a booking from a reply that may only contain the changes. */
export const updatedReview = (review: CarReview, news: unknown): CarReview =>
	readCarReview(updated(review, news)) ?? review;
