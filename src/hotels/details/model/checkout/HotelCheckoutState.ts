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

/** What a checkout sells. */
export interface RoomOnSale {
	/** Names the booking session. Not for logs. */
	tiny: string;
	book: HotelBookResponse;
	/** With the whole address, country and all, as its `address`. */
	details: HotelDetailsResponse;
}

/** What the traveller has chosen and typed so far. */
export interface HotelCheckoutState {
	openStep: HotelCheckoutStep;
	numberOfGuests: number;
	/** Absent while any of it is missing or wrong. */
	travelers?: TravelerInformationData;
	/** Travel credit pays in place of a card. */
	affiliateMode: boolean;
	/** Holds the card: for the payment step and the booking request, never for a store or a log. */
	payment: PaymentReport;
	promo?: AppliedPromoCode;
	/** A code may still change the price. */
	isCheckingPromo: boolean;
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
		isCheckingPromo: false,
		payment: user ? welcomePayer(payment, user) : payment,
		hasAgreedToTerms: false,
		wantsMarketing: true,
	};
}

const isComplete = (step: HotelCheckoutStep, state: HotelCheckoutState) =>
	step === 'traveler_information'
		? state.travelers !== undefined
		: state.affiliateMode || state.payment.isValid;

/** What `CollapseSection` shows of a step. */
export const stepOf = (step: HotelCheckoutStep, state: HotelCheckoutState) =>
	stepAt(
		hotelCheckoutSteps,
		step,
		hotelCheckoutSteps.indexOf(state.openStep),
		isComplete(step, state),
	);

/** Rates of our own are paid in the app; the others by the hotel, with the card that it is given. */
export const isDeal = ({ room_info }: HotelBookResponse) => Boolean(room_info.benchmark_price);

/** `currency` is the one that the traveller sees. */
export const canBook = (state: HotelCheckoutState, book: HotelBookResponse, currency: string) =>
	state.hasAgreedToTerms &&
	!state.isCheckingPromo &&
	state.travelers !== undefined &&
	state.payment.isValid &&
	!lacksAddressParts(state.payment) &&
	(!state.affiliateMode || (isDeal(book) && takesCredit(currency)));

/** What the booking costs and brings, in US dollars. */
export function moneyOf(book: HotelBookResponse, promo?: AppliedPromoCode) {
	const { price_details: prices, benchmark_price, num_rooms } = book.room_info;
	const charges = chargesOfBooking(book, promo?.discount);
	const savedPerNight = (benchmark_price ?? 0) - prices.display_price;
	return {
		charges,
		/** What the book button asks for. */
		price: totalAfter(prices, promo?.discount),
		/** Below 0 when the partner is cheaper, or has no such room. */
		savings: roundToCents(savedPerNight * num_rooms * charges.numNights),
		/** Nobody earns credit with a promo code. */
		credits: promo ? 0 : book.credits,
	};
}
