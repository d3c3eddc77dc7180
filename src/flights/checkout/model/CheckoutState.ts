import { type PaymentReport, welcomePayer } from '@/booking/model/payment';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import { type BookingFare, FareClass } from '@/core/passengers/FareClass';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { FlightBookDetails } from './FlightBookDetails';
import type { ProtectionState } from './protection';
import type { SeatTable } from './seatMap';

/** The steps of a checkout, in their order. */
export const CollapseSections = [
	'fare_classes',
	'traveler_information',
	'seat_selection',
	'payment_information',
	'trip_protection',
] as const;

export type CollapseSection = (typeof CollapseSections)[number];

/** An open checkout: what it sells, and what the traveller has chosen and typed so far. */
export interface CheckoutState {
	/** Its prices follow each price refresh. */
	details: FlightBookDetails;
	fareClass?: FareClass;
	hasPriceProtection: boolean;
	openSection: CollapseSection;
	/** Absent while any of it is missing or wrong. */
	travelers?: TravelerInformationData;
	/** Whether the airline lets anyone choose. */
	hasSeats: boolean;
	seats: SeatTable;
	/** Travel credit pays in place of a card. */
	affiliateMode: boolean;
	/** Holds the card: for the payment step and the booking request, never for a store or a log. */
	payment: PaymentReport;
	protection: ProtectionState;
	hasAgreedToTerms: boolean;
	wantsMarketing: boolean;
	reportedPrice?: ReportedPrice;
	/** The backend is asked what the booking costs now. */
	isReloadingPrice: boolean;
}

/** What the airline wants in place of a price that it no longer keeps. */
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
		seats: [],
		affiliateMode: false,
		payment: { paymentInformation: {}, isValid: false },
		protection: { hasRefusedInsurance: false },
		hasAgreedToTerms: false,
		wantsMarketing: true,
		isReloadingPrice: false,
	};
	return user ? welcomeUser(state, user) : state;
}

/** Somebody has signed in. */
export const welcomeUser = (state: CheckoutState, user: UserPreferences): CheckoutState => ({
	...state,
	payment: welcomePayer(state.payment, user),
});

/** The offer of a class; where there is none, the first one counts as chosen. */
const fareOf = (fares: readonly BookingFare[], fareClass?: FareClass) =>
	fares.find(({ fare_class }) => fare_class === fareClass) ?? fares[0];

export const selectedFare = ({ details, fareClass }: CheckoutState) =>
	fareOf(details.fares, fareClass);

/** What basic economy can be changed for, where it has no seats to choose. */
export const upgradeOf = ({ details, fareClass }: CheckoutState) =>
	fareClass === FareClass.BASIC_ECONOMY
		? details.fares.find(({ upsell_per_person }) => upsell_per_person > 0)
		: undefined;

/** Goes on with what the trip costs now. Offers in another currency are no longer those that were answered. */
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
		fareClass,
		seats: fareClass === state.fareClass ? state.seats : [],
		protection: isSameCurrency ? state.protection : { hasRefusedInsurance: false },
	};
}
