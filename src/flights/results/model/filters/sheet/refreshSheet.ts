/*
 * Rebuilds the sheet for a new list of trips. The direction comes first, since it decides which
 * airports count as source and under which key their choices are remembered. Options, names and
 * ranges then come from the trips, while the sort order, the times of day and the other
 * direction's duration bounds are carried over.
 */
import { directionOf } from '@/core/trip/Direction';
import type { DurationBound, FilterRange } from '@/core/trip/FlightFilterSet';
import type { NameMap } from '@/core/trip/FlightSearchResponse';
import type { StopsKey, Trip } from '@/core/trip/Trip';
import { flightDurationsOf, layoverDurationsOf } from '../durationSpans';
import { getAirlineCodes, getCityCodes, getInfoAirportsCodes, repliesOf } from '../optionCodes';
import { type FiltersSheet, type OptionGroup, rememberedAs } from './FiltersSheet';

const STOPS: StopsKey[] = ['none', 'one', 'many'];

/** Offers what these trips have; the user's earlier choices stay. */
export function refreshSheet(sheet: FiltersSheet, trips: readonly Trip[]): FiltersSheet {
	const page = directionOf(trips);
	const options = (group: OptionGroup, codes: readonly string[]) => {
		const choices = sheet.remembered[rememberedAs(group, page)];
		// Only codes of the current trips become options. `??` keeps a remembered `false` and
		// selects just the unknown codes: with DL false remembered, DL and UA give DL false, UA
		// true.
		return Object.fromEntries(codes.map((code) => [code, choices?.[code] ?? true]));
	};
	const [leaving, arriving] =
		page === 'departing' ? (['from', 'to'] as const) : (['to', 'from'] as const);
	const stops = new Set(trips.map((trip) => trip.getNumStopsKey()));
	// Filtering STOPS instead of listing the set keeps the order from fewest to most, whatever the
	// order of the trips.
	const offeredStops = STOPS.filter((key) => stops.has(key));
	const flightDurationRange = flightDurationsOf(trips);
	const layoverDurationRange = layoverDurationsOf(trips);

	// The spread must come first so that the new values replace the old ones. It also passes
	// `remembered` on unchanged.
	return {
		...sheet,
		page,
		names: namesOf(trips),
		offeredStops,
		types: options('types', ['hiddenCity', 'vi', 'standard']),
		stops: options('stops', offeredStops),
		airlines: options('airlines', getAirlineCodes(trips)),
		cities: options('cities', getCityCodes(trips)),
		srcAirports: options('srcAirports', getInfoAirportsCodes(trips, leaving)),
		dstAirports: options('dstAirports', getInfoAirportsCodes(trips, arriving)),
		flightDurationRange,
		layoverDurationRange,
		flightDuration: {
			...sheet.flightDuration,
			[page]: {
				...clamp(sheet.flightDuration[page], flightDurationRange),
				// The user sets only the upper end.
				lower: flightDurationRange.lower,
			},
		},
		layoverDuration: {
			...sheet.layoverDuration,
			[page]: clamp(sheet.layoverDuration[page], layoverDurationRange),
		},
	};
}

function namesOf(trips: readonly Trip[]) {
	const replies = repliesOf(trips);
	// A missing map adds nothing, and without replies the result is an empty map. For a repeated
	// code, the later reply wins.
	const merged = (maps: (NameMap | undefined)[]): NameMap => Object.assign({}, ...maps);
	return {
		airlines: merged(replies.map((reply) => reply.airlines)),
		cities: merged(replies.map((reply) => reply.cities)),
		airports: merged(replies.map((reply) => reply.airports)),
	};
}

/** What the user hasn't narrowed grows with the trips. */
const clamp = ({ lower, upper, active }: DurationBound, span: FilterRange): DurationBound =>
	active ? { lower: within(lower, span), upper: within(upper, span), active } : { ...span, active };

/**
 * Moves a value outside the span to its nearest end: 10 h in a span of 2 to 8 h becomes 8 h.
 */
const within = (value: number, { lower, upper }: FilterRange) =>
	Math.max(lower, Math.min(value, upper));
