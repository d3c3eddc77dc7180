import type { BookingFare, FareFee, FareTerm } from './BookingFare';
import { FareClass } from './FareClass';
import { FareClassName } from './FareClassName';

interface BookedFare {
	fareClass?: FareClass | null;
	fee?: FareFee | null;
	/** Extra per passenger for economy over basic economy, and the fee that goes with it. */
	upsellCost?: number | null;
	upsellFee?: FareFee | null;
}

/** Offers for bookings whose partner only lists terms; in the order in which these name the classes. */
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
