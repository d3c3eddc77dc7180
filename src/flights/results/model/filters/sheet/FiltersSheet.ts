import type { Direction } from '@/core/trip/Direction';
import type {
	Choices,
	DurationBound,
	FilterRange,
	FlightFilterSet,
} from '@/core/trip/FlightFilterSet';
import type { NameMap } from '@/core/trip/FlightSearchResponse';
import type { StopsKey } from '@/core/trip/Trip';
import { getActiveFilters } from '../getActiveFilters';

/** The state of a filters sheet until the user confirms it: every filter with its options. */
export interface FiltersSheet extends Required<Omit<FlightFilterSet, 'price'>> {
	/** The direction of the listed trips. */
	page: Direction;
	names: { airlines: NameMap; cities: NameMap; airports: NameMap };
	/** The numbers of stops that the trips have, fewest first. */
	offeredStops: StopsKey[];
	flightDuration: Record<Direction, DurationBound>;
	layoverDuration: Record<Direction, DurationBound>;
	/** From the shortest to the longest flight among the trips; seconds. */
	flightDurationRange: FilterRange;
	layoverDurationRange: FilterRange;
	/** All choices so far: a deselected option stays so when it disappears and comes back. */
	remembered: Partial<Record<Remembered, Choices>>;
}

export type OptionGroup = 'types' | 'stops' | 'airlines' | 'cities' | 'srcAirports' | 'dstAirports';

/** Airports are remembered by end of the route, because departures and returns swap them. */
type Remembered = 'types' | 'stops' | 'airlines' | 'cities' | 'from' | 'to';

export function rememberedAs(group: OptionGroup, page: Direction): Remembered {
	if (group === 'srcAirports') return page === 'departing' ? 'from' : 'to';
	if (group === 'dstAirports') return page === 'departing' ? 'to' : 'from';
	return group;
}

export const WHOLE_DAY: FilterRange = { lower: 0, upper: 1439 };

const unbounded: FilterRange = { lower: 0, upper: Number.MAX_VALUE };
const noBound: DurationBound = { ...unbounded, active: false };

export const emptySheet: FiltersSheet = {
	page: 'departing',
	names: { airlines: {}, cities: {}, airports: {} },
	offeredStops: [],
	sort: 'cost',
	types: {},
	stops: {},
	airlines: {},
	cities: {},
	departingTakeOff: WHOLE_DAY,
	departingLanding: WHOLE_DAY,
	returningTakeOff: WHOLE_DAY,
	returningLanding: WHOLE_DAY,
	flightDuration: { departing: noBound, returning: noBound },
	layoverDuration: { departing: noBound, returning: noBound },
	srcAirports: {},
	dstAirports: {},
	flightDurationRange: unbounded,
	layoverDurationRange: unbounded,
	remembered: {},
};

/** Selects everything again, but keeps the times of the other direction. */
export function resetSheet(sheet: FiltersSheet): FiltersSheet {
	const flight = { ...sheet.flightDurationRange, active: false };
	const layover = { ...sheet.layoverDurationRange, active: false };
	return {
		...sheet,
		sort: 'cost',
		types: allTrue(sheet.types),
		stops: allTrue(sheet.stops),
		airlines: allTrue(sheet.airlines),
		cities: allTrue(sheet.cities),
		srcAirports: allTrue(sheet.srcAirports),
		dstAirports: allTrue(sheet.dstAirports),
		[`${sheet.page}TakeOff`]: WHOLE_DAY,
		[`${sheet.page}Landing`]: WHOLE_DAY,
		flightDuration: { departing: flight, returning: flight },
		layoverDuration: { departing: layover, returning: layover },
		remembered: {},
	};
}

const allTrue = (choices: Choices): Choices =>
	Object.fromEntries(Object.keys(choices).map((code) => [code, true]));

/** The filters to apply when the user confirms the sheet. */
export const sheetFilters = (sheet: FiltersSheet) =>
	getActiveFilters({
		...sheet,
		flightDuration: {
			departing: withoutLowerEnd(sheet.flightDuration.departing),
			returning: withoutLowerEnd(sheet.flightDuration.returning),
		},
	});

/** The slider only limits the longest flight: a short connecting flight must not hide a trip. */
const withoutLowerEnd = (bound: DurationBound): DurationBound => ({ ...bound, lower: 0 });
