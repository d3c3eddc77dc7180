import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

export interface TravelerKind {
	kind: keyof PassengerCounts;
	label: string;
	sublabel?: string;
}

/** The kinds with their own counter; two when infants aren't supported. */
export function travelerKinds(hasInfants: boolean): TravelerKind[] {
	const { age, description } = LocalizedStrings.traveler;
	const kinds: TravelerKind[] = [
		{ kind: 'adults', label: age.adult },
		{ kind: 'children', label: age.child, sublabel: description.child },
	];
	if (!hasInfants) return kinds;
	return [
		...kinds,
		{ kind: 'infantsLap', label: age.infantLap },
		{ kind: 'infantsSeat', label: age.infantSeat },
	];
}

/** The maximum for one search, and for one kind. */
const MAX_TRAVELERS = 9;
const MAX_OF_A_KIND = 8;

export const canAdd = (counts: PassengerCounts) =>
	Passengers.getTotalPassengersNumber(counts) < MAX_TRAVELERS;

/** The nearest counts that can be selected here: a link may contain any. */
export function withinLimits({ adults, ...others }: PassengerCounts): Passengers {
	let free = MAX_TRAVELERS;
	const take = (count: number, most = MAX_OF_A_KIND) => {
		const taken = Math.min(count, most, free);
		free -= taken;
		return taken;
	};
	const fliers = take(adults);
	const children = take(others.children);
	return new Passengers(
		fliers,
		children,
		take(others.infantsLap, fliers),
		take(others.infantsSeat),
	);
}

/** Adds or removes one traveller. Each infant on a lap needs an adult. */
export function changeCount(
	counts: PassengerCounts,
	kind: keyof PassengerCounts,
	step: -1 | 1,
): PassengerCounts {
	const count = Math.min(MAX_OF_A_KIND, Math.max(0, counts[kind] + step));
	const next = { ...counts, [kind]: count };
	if (kind === 'infantsLap' && count > counts.adults) return counts;
	return { ...next, infantsLap: Math.min(next.infantsLap, next.adults) };
}
