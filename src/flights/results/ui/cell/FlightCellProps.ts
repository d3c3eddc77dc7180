import type { Trip } from '@/core/trip/Trip';

export interface FlightCellProps {
	trip: Trip;
	onPress: (trip: Trip) => void;
	/** Its details are open beside the list. */
	isSelected?: boolean;
	/** The departure whose returns are on show. */
	isChosenDeparture?: boolean;
	/** The returns lie over it. */
	isCovered?: boolean;
	/** Where there is room: points for each minute of the journey. */
	density?: number;
	/** US cents. */
	separateTicketsSavings?: number;
}
