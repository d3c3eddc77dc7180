import type { BookingFare, FareClass } from '@/core/passengers/FareClass';

type Props = {
	fares: readonly BookingFare[];
	fareClass?: FareClass;
	hasPriceProtection: boolean;
	showSummary: boolean;
	onSelect: (fareClass: FareClass) => void;
	onTogglePriceProtection: () => void;
};

/** The fare classes of the booking, side by side. */
export function FareSelect(_: Props) {
	return null;
}
