import type { Traveler } from '@/booking/model/Traveler';
import type { BookingFare, FareClass } from '@/core/passengers/FareClass';
import type { Trip } from '@/core/trip/Trip';
import type { SeatTable } from '../../model/seats';

type Props = {
	tiny: string;
	/** The airline, as seat maps are asked for. */
	partner: string;
	fareClass: FareClass;
	/** A class above basic economy that may have seats where that has none. */
	upgrade?: BookingFare;
	/** Those who need a seat. */
	travelers: readonly Traveler[];
	/** The way back of a round trip, which knows its way out. */
	trip: Trip;
	seats: SeatTable;
	showSummary: boolean;
	/** Whether seats can be chosen at all, now or after an upgrade. */
	onOfferChange: (isOffered: boolean) => void;
	onChange: (seats: SeatTable) => void;
	onUpgrade: (fareClass: FareClass) => void;
};

/** Who sits where on each flight. */
export function SeatSelection(_: Props) {
	return null;
}
