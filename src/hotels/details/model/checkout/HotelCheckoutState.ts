import {
	lacksAddressParts,
	type PaymentReport,
	takesCredit,
	welcomePayer,
} from '@/booking/model/payment';
import { stepAt } from '@/booking/model/steps';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import { roundToCents } from '@/core/prices/exact';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { HotelBookResponse } from '../HotelBook';
import type { HotelDetailsResponse } from '../HotelDetails';
import { chargesOfBooking, totalAfter } from './charges';

/** The room that a checkout sells. */
export interface RoomOnSale {
	/** Token of the booking session. Must not be logged. */
	tiny: string;
	book: HotelBookResponse;
	/** Its `address` is the full address with the country. */
	details: HotelDetailsResponse;
}

/** What the traveller has chosen and typed so far. */
export interface HotelCheckoutState {
	openStep: HotelCheckoutStep;
	numberOfGuests: number;
	/** Undefined while anything is missing or invalid. */
	travelers?: TravelerInformationData;
	/** Pays with travel credit instead of a card. */
	affiliateMode: boolean;
	/**
	 * Contains the card: only for the payment step and the booking request, never to be stored or
	 * logged.
	 */
	payment: PaymentReport;
	promo?: AppliedPromoCode;
	/** A promo code that may still change the price: typed but not applied, or being checked. */
	openPromo?: 'typed' | 'checking';
	hasAgreedToTerms: boolean;
	wantsMarketing: boolean;
}

export interface AppliedPromoCode {
	code: string;
	/** US dollars off the total. */
	discount: number;
}

export const hotelCheckoutSteps = ['traveler_information', 'payment_information'] as const;

export type HotelCheckoutStep = (typeof hotelCheckoutSteps)[number];

export function startHotelCheckout(user?: UserPreferences | null): HotelCheckoutState {
	const payment = { paymentInformation: {}, isValid: false };
	return {
		openStep: 'traveler_information',
		numberOfGuests: 1,
		affiliateMode: false,
		payment: user ? welcomePayer(payment, user) : payment,
		hasAgreedToTerms: false,
		wantsMarketing: true,
	};
}

const isComplete = (step: HotelCheckoutStep, state: HotelCheckoutState) =>
	step === 'traveler_information'
		? state.travelers !== undefined
		: state.affiliateMode || state.payment.isValid;

/** Props of a step for `CollapseSection`. */
export const stepOf = (step: HotelCheckoutStep, state: HotelCheckoutState) =>
	stepAt(
		hotelCheckoutSteps,
		step,
		hotelCheckoutSteps.indexOf(state.openStep),
		isComplete(step, state),
	);

/**
 * Whether this is our own rate, which is paid in the app. Other rates are paid to the hotel with
 * the given card.
 */
export const isDeal = ({ room_info }: HotelBookResponse) => Boolean(room_info.benchmark_price);

/** `currency` is the one in which the traveller sees prices. */
export const canBook = (state: HotelCheckoutState, book: HotelBookResponse, currency: string) =>
	state.hasAgreedToTerms &&
	!state.openPromo &&
	state.travelers !== undefined &&
	state.payment.isValid &&
	!lacksAddressParts(state.payment) &&
	(!state.affiliateMode || (isDeal(book) && takesCredit(currency)));

/** Costs, savings and credits of the booking, in US dollars. */
export function moneyOf(book: HotelBookResponse, promo?: AppliedPromoCode) {
	const { price_details: prices, benchmark_price, num_rooms } = book.room_info;
	const charges = chargesOfBooking(book, promo?.discount);
	const savedPerNight = (benchmark_price ?? 0) - prices.display_price;
	return {
		charges,
		/** The price on the book button. */
		price: totalAfter(prices, promo?.discount),
		/** Negative if the partner is cheaper or has no price for the room. */
		savings: roundToCents(savedPerNight * num_rooms * charges.numNights),
		/** Bookings with a promo code earn no credit. */
		credits: promo ? 0 : book.credits,
	};
}
