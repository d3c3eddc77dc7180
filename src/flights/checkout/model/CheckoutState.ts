import { type PaymentReport, welcomePayer } from '@/booking/model/payment';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import {
	type BookingFare,
	FareClass,
	FareClassDefaultForBooking,
} from '@/core/passengers/FareClass';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { FlightBookDetails } from './FlightBookDetails';
import type { ProtectionState } from './protection';
import type { SeatTable } from './seatMap';

/** The steps of a checkout, in order. */
export const CollapseSections = [
	'fare_classes',
	'traveler_information',
	'seat_selection',
	'payment_information',
	'trip_protection',
] as const;

export type CollapseSection = (typeof CollapseSections)[number];

/** The state of an open checkout: what it sells, and what the traveller has entered. */
export interface CheckoutState {
	/** Updated with each price refresh. */
	details: FlightBookDetails;
	fareClass?: FareClass;
	hasPriceProtection: boolean;
	openSection: CollapseSection;
	/** Absent while anything is missing or wrong. */
	travelers?: TravelerInformationData;
	/** Whether the airline offers a choice of seats. */
	hasSeats: boolean;
	/** Each fare class has a seat map of its own. */
	seats: Readonly<Partial<Record<FareClass, SeatTable>>>;
	/** Pays with travel credit instead of a card. */
	affiliateMode: boolean;
	/**
	 * Contains the card: only for the payment step and the booking request, never stored or logged.
	 */
	payment: PaymentReport;
	protection: ProtectionState;
	hasAgreedToTerms: boolean;
	wantsMarketing: boolean;
	reportedPrice?: ReportedPrice;
	/** Set while the current price is being requested. */
	isReloadingPrice: boolean;
}

/** A new price from the airline, instead of the one that is no longer available. */
interface ReportedPrice {
	amount: number;
	currency: string;
	insteadOf: { subtotal: number; fareClass?: FareClass };
}

export function startCheckout(
	details: FlightBookDetails,
	user?: UserPreferences | null,
): CheckoutState {
	const { fares, misc } = details;
	const state: CheckoutState = {
		details,
		fareClass: fareOf(fares, misc.fareClass)?.fare_class,
		hasPriceProtection: true,
		openSection: fares.length > 0 ? 'fare_classes' : 'traveler_information',
		hasSeats: true,
		seats: {},
		affiliateMode: false,
		payment: { paymentInformation: {}, isValid: false },
		protection: { hasRefusedInsurance: false },
		hasAgreedToTerms: false,
		wantsMarketing: true,
		isReloadingPrice: false,
	};
	return user ? welcomeUser(state, user) : state;
}

/** Fills in what is known about a user who has signed in. */
export const welcomeUser = (state: CheckoutState, user: UserPreferences): CheckoutState => ({
	...state,
	payment: welcomePayer(state.payment, user),
});

/** The fare of a class, or the first one if there is none. */
const fareOf = (fares: readonly BookingFare[], fareClass?: FareClass) =>
	fares.find(({ fare_class }) => fare_class === fareClass) ?? fares[0];

export const selectedFare = ({ details, fareClass }: CheckoutState) =>
	fareOf(details.fares, fareClass);

/** The seats in the chosen fare class. */
export const seatsOf = ({ seats, fareClass = FareClassDefaultForBooking }: CheckoutState) =>
	seats[fareClass] ?? [];

export const withSeats = (state: CheckoutState, table: SeatTable): CheckoutState => ({
	...state,
	seats: { ...state.seats, [state.fareClass ?? FareClassDefaultForBooking]: table },
});

/** The upgrade to offer for basic economy, which may have no seats to choose. */
export const upgradeOf = ({ details, fareClass }: CheckoutState) =>
	fareClass === FareClass.BASIC_ECONOMY
		? details.fares.find(({ upsell_per_person }) => upsell_per_person > 0)
		: undefined;

/**
 * Updates the prices. A new currency clears the answers to offers in the old one. If the chosen fare
 * class is sold out, the traveller has to choose again, and to accept the terms again.
 */
export function takePrices(
	state: CheckoutState,
	{ fares, misc: { chargeData, fee } }: FlightBookDetails,
): CheckoutState {
	const { details } = state;
	const fareClass = fareOf(fares, state.fareClass)?.fare_class;
	const { currency_code } = details.misc.chargeData.currency;
	const isSameCurrency = currency_code === chargeData.currency.currency_code;
	return {
		...state,
		details: { ...details, fares, misc: { ...details.misc, chargeData, fee } },
		...(fareClass !== state.fareClass && {
			fareClass,
			openSection: 'fare_classes',
			hasAgreedToTerms: false,
		}),
		protection: isSameCurrency ? state.protection : { hasRefusedInsurance: false },
	};
}
