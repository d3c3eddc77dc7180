/*
 * Builds the filters sheet from trips and keeps it up to date as the trips change. A refresh
 * derives the page, names, options and ranges from the trips, then lays the remembered choices
 * over the options. Loading writes filters into the sheet through chooseOptions, so they are
 * remembered like the user's own choices and outlast the next refresh. Refreshing only reads
 * `remembered`; it doesn't add to it.
 */
import { directionOf } from '@/core/trip/Direction';
import {
	type DurationBound,
	type FilterRange,
	type FlightFilterSet,
	selectsNewOptions,
} from '@/core/trip/FlightFilterSet';
import type { NameMap } from '@/core/trip/FlightSearchResponse';
import type { StopsKey, Trip } from '@/core/trip/Trip';
import {
	flightDurationsOf,
	getAirlineCodes,
	getCityCodes,
	getInfoAirportsCodes,
	layoverDurationsOf,
	repliesOf,
} from '../filterOptions';
import { chooseOptions } from './editSheet';
import { emptySheet, type FiltersSheet, type OptionGroup, rememberedAs } from './FiltersSheet';

const GROUPS: OptionGroup[] = [
	'types',
	'stops',
	'airlines',
	'cities',
	'srcAirports',
	'dstAirports',
];

/** Creates a sheet for these trips with the current filters. */
export const openSheet = (trips: readonly Trip[], filters?: FlightFilterSet) =>
	loadSheet(refreshSheet(emptySheet, trips), filters);

/** Applies the current filters to the sheet's options. */
export function loadSheet(sheet: FiltersSheet, filters?: FlightFilterSet): FiltersSheet {
	if (!filters) return sheet;
	const flightDuration = { ...sheet.flightDuration, ...filters.flightDuration };
	// A group without a filter is skipped and keeps its choices. Within a group, codes that the
	// filter doesn't mention also stay as they are.
	const chosen = GROUPS.reduce(
		(next, group) => (filters[group] ? chooseOptions(next, group, filters[group]) : next),
		sheet,
	);
	return {
		...chosen,
		sort: filters.sort ?? sheet.sort,
		departingTakeOff: filters.departingTakeOff ?? sheet.departingTakeOff,
		departingLanding: filters.departingLanding ?? sheet.departingLanding,
		returningTakeOff: filters.returningTakeOff ?? sheet.returningTakeOff,
		returningLanding: filters.returningLanding ?? sheet.returningLanding,
		flightDuration: {
			...flightDuration,
			[sheet.page]: { ...flightDuration[sheet.page], lower: sheet.flightDurationRange.lower },
		},
		layoverDuration: { ...sheet.layoverDuration, ...filters.layoverDuration },
	};
}

/**
 * Fewest first: `offeredStops` takes its order from here, and chooseStops and selectedStops rely
 * on its last entry being the highest.
 */
const STOPS: StopsKey[] = ['none', 'one', 'many'];

/** Updates the options for these trips. Choices stay, also for options that may only come later. */
export function refreshSheet(sheet: FiltersSheet, trips: readonly Trip[]): FiltersSheet {
	const page = directionOf(trips);
	const options = (group: OptionGroup, codes: readonly string[]) => {
		// Read from `remembered` rather than `sheet[group]`, because the page may have changed and
		// the airports then swap sides.
		const chosen = sheet.remembered[rememberedAs(group, page)];
		// The earlier choices decide how new codes start: after “only Delta” they start
		// deselected.
		const usual = selectsNewOptions(chosen);
		// Choices come last, so they win and also bring in codes that no current trip has. With DL
		// and UA offered and AA true, DL false remembered, the result is DL false, UA true, AA
		// true.
		return { ...Object.fromEntries(codes.map((code) => [code, usual])), ...chosen };
	};
	const [leaving, arriving] =
		page === 'departing' ? (['from', 'to'] as const) : (['to', 'from'] as const);
	const stops = new Set(trips.map((trip) => trip.getNumStopsKey()));
	const offeredStops = STOPS.filter((key) => stops.has(key));
	const flightDurationRange = flightDurationsOf(trips);
	const layoverDurationRange = layoverDurationsOf(trips);

	// Only the bounds of the current page are fitted to the new ranges. The other direction keeps
	// its own, since these trips say nothing about it.
	return {
		...sheet,
		page,
		names: namesOf(trips),
		offeredStops,
		types: options('types', ['hiddenCity', 'vi', 'standard']),
		// With all keys, the choice also applies to trips that come later.
		stops: options('stops', STOPS),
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
				// The user can only set the upper end.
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
	// Object.assign skips missing maps, and for a code in several replies the last name wins. The
	// fresh target keeps the replies unchanged.
	const merged = (maps: (NameMap | undefined)[]): NameMap => Object.assign({}, ...maps);
	return {
		airlines: merged(replies.map((reply) => reply.airlines)),
		cities: merged(replies.map((reply) => reply.cities)),
		airports: merged(replies.map((reply) => reply.airports)),
	};
}

/** Limits a range to the trips. If the user hasn't changed it, it grows with them. */
const clamp = ({ lower, upper, active }: DurationBound, span: FilterRange): DurationBound =>
	active ? { lower: within(lower, span), upper: within(upper, span), active } : { ...span, active };

/**
 * For a span of 2 to 8 h, 10 h becomes 8 h and 1 h becomes 2 h.
 */
const within = (value: number, { lower, upper }: FilterRange) =>
	Math.max(lower, Math.min(value, upper));
