import { Config } from '@/core/config/Config';
import type { Direction } from '@/core/trip/Direction';
import type { Choices, FilterRange, FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip, TripType } from '@/core/trip/Trip';
import { isEnglish } from '@/l10n/Localization';
import { isNonStopOnly } from './applyFilters';
import { type FilterKey, filterKeys } from './filterKeys';

/** The filters with more than one option for these trips, or with a single one that is deselected. */
export function offeredFilters(
	trips: readonly Trip[],
	direction: Direction,
	filters: FlightFilterSet = {},
): FilterKey[] {
	const isDeparting = direction === 'departing';
	const [leaving, arriving] = isDeparting ? (['from', 'to'] as const) : (['to', 'from'] as const);
	const hasChoice = (choices: Choices | undefined, codes: readonly string[]) =>
		codes.length > 1 || codes.some((code) => choices?.[code] === false);
	const isOffered: Record<FilterKey, boolean> = {
		sort: true,
		price: false,
		types: availableTypes(trips).length > 0,
		stops: hasChoice(filters.stops, [...new Set(trips.map((trip) => trip.getNumStopsKey()))]),
		departingTakeOff: isDeparting,
		departingLanding: isDeparting,
		returningTakeOff: !isDeparting,
		returningLanding: !isDeparting,
		flightDuration: isSpan(flightDurationsOf(trips)),
		layoverDuration: isSpan(layoverDurationsOf(trips)),
		airlines: hasChoice(filters.airlines, getAirlineCodes(trips)),
		srcAirports: hasChoice(filters.srcAirports, getInfoAirportsCodes(trips, leaving)),
		dstAirports: hasChoice(filters.dstAirports, getInfoAirportsCodes(trips, arriving)),
		cities: hasChoice(filters.cities, getCityCodes(trips)),
	};
	return filterKeys.filter((key) => isOffered[key]);
}

/** Hides the layover filters while only nonstop flights are selected. */
export const visibleFilters = (
	offered: readonly FilterKey[],
	filters: Pick<FlightFilterSet, 'stops'> = {},
) =>
	isNonStopOnly(filters)
		? offered.filter((key) => key !== 'layoverDuration' && key !== 'cities')
		: offered;

/** The special kinds of itinerary among these trips. Ordinary ones can't be deselected. */
export function availableTypes(trips: readonly Trip[]): TripType[] {
	const types: TripType[] = [];
	if (trips.some((trip) => trip.isHiddenCity())) types.push('hiddenCity');
	if (
		Config.getBooleanValue('isSelfTransferLayoverUiEnabled') &&
		trips.some((trip) => trip.isVirtualInterline())
	) {
		types.push('vi');
	}
	return types;
}

/** An end of the route: the city it starts from, or the one it goes to. */
type Side = 'from' | 'to';

export const getAirlineCodes = (trips: readonly Trip[]) => [
	...new Set(trips.flatMap((trip) => trip.getAirlines())),
];

/** The layover airports. */
export const getCityCodes = (trips: readonly Trip[]) => [
	...new Set(trips.flatMap((trip) => trip.getLayoverAirports())),
];

export const getFromAirportsCodes = (trips: readonly Trip[]) => getInfoAirportsCodes(trips, 'from');
export const getToAirportsCodes = (trips: readonly Trip[]) => getInfoAirportsCodes(trips, 'to');

/** The airports that the trips use at one end, starting with those that the search names. */
export function getInfoAirportsCodes(trips: readonly Trip[], side: Side) {
	const replies = repliesOf(trips);
	const used = new Set(
		trips
			.map((trip) => airportAt(side, trip))
			.filter((code) => replies.some(({ airports }) => airports?.[code])),
	);
	const named = replies.flatMap(({ info }) => info[side].airports).filter((code) => used.has(code));
	return [...new Set([...named, ...used])];
}

/** The replies that the trips come from, usually a single one. */
export const repliesOf = (trips: readonly Trip[]) => [
	...new Set(trips.map((trip) => trip.getResponse())),
];

const airportAt = (side: Side, trip: Trip) => {
	const leavesThere = (side === 'from') === (trip.getDepartTrip() === undefined);
	return leavesThere ? trip.getSrcAirport() : trip.getDstAirport();
};

/** From the shortest to the longest, by each trip's longest flight; seconds. */
export const flightDurationsOf = (trips: readonly Trip[]) =>
	spanOf(trips.map((trip) => Math.max(0, ...trip.getFlightDurations())));

/** From the shortest to the longest; starts at 0 if any trip is nonstop. */
export const layoverDurationsOf = (trips: readonly Trip[]) =>
	spanOf(trips.flatMap((trip) => (trip.getNumStops() > 0 ? trip.getLayoverDurations() : [0])));

const spanOf = (seconds: number[]): FilterRange => ({
	lower: Math.min(Number.MAX_VALUE, ...seconds),
	upper: Math.max(0, ...seconds),
});

/** Whether the range offers a choice. */
const isSpan = ({ lower, upper }: FilterRange) => lower < upper;

/** The label at the end of a duration slider: "1h 30m". */
export function timeBoundText(seconds: number) {
	if (seconds === 0) return isEnglish() ? 'None' : '0m';
	const hours = Math.floor(seconds / 3600);
	const minutes = Math.floor((seconds % 3600) / 60);
	return [hours > 0 && `${hours}h`, minutes > 0 && `${minutes}m`].filter(Boolean).join(' ');
}
