import { unslugify } from '@/core/text/slugs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** The cabins by the backend's names. */
export const FareClass = {
	BASIC_ECONOMY: 'basic-economy',
	ECONOMY: 'economy',
	ECONOMY_PLUS: 'premium',
	BUSINESS: 'business',
	FIRST: 'first',
} as const;

export type FareClass = (typeof FareClass)[keyof typeof FareClass];

export const FareClassDefaultForSearch: FareClass = FareClass.ECONOMY;
export const FareClassDefaultForBooking: FareClass = FareClass.BASIC_ECONOMY;

/** The name of a fare class. An unknown class is named after its slug. */
export function FareClassName(fareClass: string) {
	const names = LocalizedStrings.flights.booking.fareClasses;
	switch (fareClass) {
		case FareClass.BASIC_ECONOMY:
			return names.basicEconomy;
		case FareClass.ECONOMY:
			return names.economy;
		case FareClass.ECONOMY_PLUS:
			return names.premium;
		case FareClass.BUSINESS:
			return names.business;
		case FareClass.FIRST:
			return names.first;
		default:
			return unslugify(fareClass);
	}
}

/** One card of the fare-class selector. A subtitle may be a price component. */
interface FareSelectRow<Subtitle = string> {
	fareID: FareClass;
	isSelected: boolean;
	title: string;
	subtitle: Subtitle;
	features: { title: string; isEnabled: boolean }[];
}

export const formattedFareClass = <Subtitle>(
	fares: readonly BookingFare[],
	selected: FareClass | undefined,
	titleOf: (fare: BookingFare) => string,
	subtitleOf: (fare: BookingFare) => Subtitle,
	termText?: (message: string) => string | undefined,
): FareSelectRow<Subtitle>[] =>
	fares.map((fare) => ({
		fareID: fare.fare_class,
		isSelected: fare.fare_class === selected,
		title: titleOf(fare),
		subtitle: subtitleOf(fare),
		features: (fare.terms ?? []).map(({ message, enabled }) => ({
			title: termText?.(message) ?? '',
			isEnabled: enabled,
		})),
	}));

/** A fare class that a checkout offers. Amounts in the checkout's currency. */
export interface BookingFare {
	fare_class: FareClass;
	/** Empty to use the default name of the class. */
	name: string;
	upsell_per_person: number;
	fee?: FareFee | null;
	price_protection_available?: boolean;
	terms?: { message: string; enabled: boolean }[];
}

export interface FareFee {
	amount: number;
	display?: string;
}

/** One of the airline's terms and the classes it applies to. */
export interface FareTerm {
	message: string;
	fare_class: FareClass[];
}

interface BookedFare {
	fareClass?: FareClass | null;
	fee?: FareFee | null;
	/** Extra price per passenger for economy instead of basic economy, and the fee for it. */
	upsellCost?: number | null;
	upsellFee?: FareFee | null;
}

/**
 * Makes fare offers for partners that only send terms, in the order in which the terms name the
 * classes.
 */
export function convertOldTerms(terms: readonly FareTerm[], booked: BookedFare): BookingFare[] {
	const upsellCost = booked.upsellCost ?? 0;
	const isOffered = (fareClass: FareClass) =>
		upsellCost > 0
			? fareClass === FareClass.BASIC_ECONOMY || fareClass === FareClass.ECONOMY
			: fareClass === booked.fareClass;

	const named = new Set(terms.flatMap((term) => term.fare_class));
	return [...named].filter(isOffered).map((fareClass) => {
		const isUpsell = fareClass !== FareClass.BASIC_ECONOMY && upsellCost !== 0;
		return {
			fare_class: fareClass,
			name: FareClassName(fareClass),
			upsell_per_person: isUpsell ? upsellCost : 0,
			fee: isUpsell ? booked.upsellFee : booked.fee,
			terms: terms.map(({ message, fare_class }) => ({
				message,
				enabled: fare_class.includes(fareClass),
			})),
		};
	});
}
