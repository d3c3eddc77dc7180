/*
 * Lists the countable kinds of travellers with their labels, in display order. Flag and texts are
 * read on each call, so the list isn't fixed at import.
 */
import { Config } from '@/core/config/Config';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

interface TravelerKind {
	kind: keyof PassengerCounts;
	label: string;
	sublabel?: string;
}

/** The kinds that can be counted apart; without infants' support there are two. */
export function travelerKinds(): TravelerKind[] {
	const { age, description } = LocalizedStrings.traveler;
	const kinds: TravelerKind[] = [
		{ kind: 'adults', label: age.adult },
		{ kind: 'children', label: age.child, sublabel: description.child },
	];
	// Callers that loop over this list thereby leave infants out of both the rows and the counts.
	if (!Config.getBooleanValue('isInfantsSupportEnabled')) return kinds;
	return [
		...kinds,
		{ kind: 'infantsLap', label: age.infantLap },
		{ kind: 'infantsSeat', label: age.infantSeat },
	];
}
