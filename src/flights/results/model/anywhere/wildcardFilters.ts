import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { StopsKey } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { filterTitles } from '../filters/filterKeys';
import type { Destination } from './Destination';

const departingTimes = ['departingTakeOff', 'departingLanding'] as const;
const returningTimes = ['returningTakeOff', 'returningLanding'] as const;

const timesOf = (isRoundTrip: boolean) =>
	isRoundTrip ? [...departingTimes, ...returningTimes] : departingTimes;

/** The filters for destinations, in the order of the filter bar. */
const wildcardFilters = (isRoundTrip: boolean) =>
	['price', 'types', 'stops', ...timesOf(isRoundTrip), 'airlines'] as const;

/** The filters sheet shows the times last, because their rows are long. */
export const wildcardSections = (isRoundTrip: boolean) =>
	['price', 'types', 'stops', 'airlines', ...timesOf(isRoundTrip)] as const;

export type WildcardFilterKey = ReturnType<typeof wildcardFilters>[number];

const texts = LocalizedStrings.filters;

const roundTripTitles = {
	...filterTitles,
	departingTakeOff: texts.headerDepartureTakeOff,
	departingLanding: texts.headerDepartureLanding,
	returningTakeOff: texts.headerReturnTakeOff,
	returningLanding: texts.headerReturnLanding,
};

/** Round trips have two sections of times, which need longer titles. */
export const wildcardFilterTitles = (isRoundTrip: boolean) =>
	isRoundTrip ? roundTripTitles : filterTitles;

/** The label of each chip in the filter bar. */
export function wildcardChips(isRoundTrip: boolean, filters: FlightFilterSet = {}) {
	const titles = wildcardFilterTitles(isRoundTrip);
	return wildcardFilters(isRoundTrip).map((key) => ({
		key,
		text: titles[key],
		isSelected: filters[key] !== undefined,
	}));
}

export const selectedStops = ({ stops }: FlightFilterSet): StopsKey =>
	(['many', 'one', 'none'] as const).find((key) => stops?.[key]) ?? 'many';

export const chooseStops = (filters: FlightFilterSet, key: StopsKey): FlightFilterSet => ({
	...filters,
	stops: { none: true, one: key !== 'none', many: key === 'many' },
});

/** Ordinary trips can't be deselected: they must remain when hidden cities are. */
export function chooseTypes(
	filters: FlightFilterSet,
	changes: NonNullable<FlightFilterSet['types']>,
): FlightFilterSet {
	const types = { hiddenCity: true, standard: true, vi: true, ...filters.types, ...changes };
	return { ...filters, types: types.hiddenCity ? types : { ...types, standard: true } };
}

type Filtered = Pick<Destination, 'city' | 'airportCodes' | 'cost' | 'hidden_city'>;

/** The destinations that pass the filters, cheapest first. */
export function filteredTripsWithLocation<Trip extends Filtered>(
	trips: readonly Trip[],
	{ types, cities, dstAirports, price }: FlightFilterSet = {},
) {
	const isAll = (choices: object | undefined) => !choices || Object.keys(choices).length === 0;
	return trips
		.filter(
			(trip) =>
				(isAll(types) || types?.[trip.hidden_city ? 'hiddenCity' : 'standard'] === true) &&
				(isAll(cities) || cities?.[trip.city] === true) &&
				(!dstAirports || trip.airportCodes.some((code) => dstAirports[code])) &&
				(price === undefined || trip.cost <= price * 100),
		)
		.sort((one, other) => one.cost - other.cost);
}
