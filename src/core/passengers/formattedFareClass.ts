/*
 * Turns a checkout's fares into the cards of the fare-class selector, one per fare and in the same
 * order. Titles, subtitles and term texts come from functions of the caller, who thereby also
 * decides the subtitle's type.
 */
import type { BookingFare } from './BookingFare';
import type { FareClass } from './FareClass';

/** One card of the fare-class selector; a subtitle may be a drawn price. */
export interface FareSelectRow<Subtitle = string> {
	fareID: FareClass;
	isSelected: boolean;
	title: string;
	subtitle: Subtitle;
	/**
	 * A term without a text stays in the list with an empty title.
	 */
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
