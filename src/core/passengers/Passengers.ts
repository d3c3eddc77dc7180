/*
 * Holds the number of travellers in each age group and converts it between the forms the app
 * needs. Counts come in from loosely spelled records or from a search request, and go out as query
 * parameters, JSON text or a readable description.
 */
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** The age groups of fares and rules, by the backend's names. */
export type AgeCategory = 'adult' | 'child' | 'infant_lap' | 'infant_seat';

const DEFAULT_NUMBER_OF_FLIGHT_ADULTS = 1;
export const DEFAULT_NUMBER_OF_HOTELS_ADULTS = 2;

export type PassengerCounts = Pick<
	Passengers,
	'adults' | 'children' | 'infantsLap' | 'infantsSeat'
>;

/** Stored keys contain its JSON text: don't add fields or change their order. */
export class Passengers {
	adults: number;
	children: number;
	infantsLap: number;
	infantsSeat: number;

	constructor(
		adults = DEFAULT_NUMBER_OF_FLIGHT_ADULTS,
		children = 0,
		infantsLap = 0,
		infantsSeat = 0,
	) {
		this.adults = adults;
		this.children = children;
		this.infantsLap = infantsLap;
		this.infantsSeat = infantsSeat;
	}

	/**
	 * String conversion ends up here, so `String(passengers)` gives the JSON text with the fields
	 * in the order in which the constructor sets them.
	 */
	toString() {
		return JSON.stringify(this);
	}

	/**
	 * Reads the counts in links, replies and stores. Without support for infants (the switch
	 * `isInfantsSupportEnabled`) they count as children.
	 */
	static from(record: Readonly<Record<string, unknown>>, withInfants: boolean) {
		// Groups without a usable count keep their defaults, so an empty record gives one adult.
		const passengers = new Passengers();
		for (const [key, value] of Object.entries(record)) {
			const count = countOf(value);
			if (count === undefined) continue;
			// Ignoring case, underscores, blanks and hyphens makes `infants_lap` and `infantsLap`
			// the same key. Unknown keys match no case and are skipped.
			switch (key.replace(/[_\s-]/g, '').toLowerCase()) {
				case 'adults':
					// Replaces the default of 1; adding to it would count one adult too many.
					passengers.adults = count;
					break;
				case 'children':
					// Adds, because infants may already have been counted here: one child, one lap
					// infant and one seat infant give 3 in whatever order the keys come.
					passengers.children += count;
					break;
				case 'infantslap':
					passengers[withInfants ? 'infantsLap' : 'children'] += count;
					break;
				case 'infantsseat':
					passengers[withInfants ? 'infantsSeat' : 'children'] += count;
					break;
			}
		}
		return passengers;
	}

	static fromSearchRequest({ counts }: Pick<FlightSearchRequest, 'counts'>) {
		return new Passengers(counts.adults, counts.children, counts.infants_lap, counts.infants_seat);
	}

	static getTotalPassengersNumber(passengers: PassengerCounts) {
		const { adults, children, infantsLap, infantsSeat } = passengers;
		return adults + children + infantsLap + infantsSeat;
	}

	static queryParams(passengers: PassengerCounts) {
		return {
			'counts[adults]': passengers.adults,
			'counts[children]': passengers.children,
			'counts[infants_lap]': passengers.infantsLap,
			'counts[infants_seat]': passengers.infantsSeat,
		};
	}

	/** "2 Adults, 1 Infant (lap)" */
	static getDescription(passengers: PassengerCounts, infants = true, separator = ', ') {
		const texts = LocalizedStrings.chargeSummary;
		const { adults, children, infantsLap, infantsSeat } = passengers;
		// Empty groups yield false and are filtered out before joining. With `infants` off,
		// infants are left out, not counted as children.
		return [
			adults > 0 && texts.numberOfAdults(adults),
			children > 0 && texts.numberOfChildren(children),
			infants && infantsLap > 0 && texts.numberOfInfantsLap(infantsLap),
			infants && infantsSeat > 0 && texts.numberOfInfantsSeat(infantsSeat),
		]
			.filter(Boolean)
			.join(separator);
	}
}

function countOf(value: unknown) {
	// `parseInt` reads leading digits, so "2 adults" gives 2, while "many" gives NaN and is
	// rejected below, like negative numbers and fractions.
	const count = typeof value === 'string' ? Number.parseInt(value, 10) : value;
	return typeof count === 'number' && Number.isInteger(count) && count >= 0 ? count : undefined;
}
