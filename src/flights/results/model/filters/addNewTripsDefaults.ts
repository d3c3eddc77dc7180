import type { Choices, FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import {
	getAirlineCodes,
	getCityCodes,
	getFromAirportsCodes,
	getToAirportsCodes,
} from './filterOptions';

interface Options {
	/** For returns, which leave from where the departures arrive. */
	swapSrcDstAirports?: boolean;
	/** Keeps airports deselected that these trips don't use. Off after a change of route. */
	retainUnavailableAirportDeselections?: boolean;
	/** Keeps each choice as it is, because the trips that it selects may still come. */
	areMoreComing?: boolean;
}

/** Updates the filters for new trips: new options are selected, deselected ones stay deselected. */
export function addNewTripsDefaults(
	trips: readonly Trip[],
	filters: FlightFilterSet | undefined,
	{
		swapSrcDstAirports = false,
		retainUnavailableAirportDeselections = false,
		areMoreComing = false,
	}: Options = {},
): FlightFilterSet | undefined {
	if (!filters || trips.length === 0) return filters;
	const adjusted = { ...filters };
	const adjust = (
		group: 'airlines' | 'cities' | 'srcAirports' | 'dstAirports',
		codesOf: (trips: readonly Trip[]) => string[],
		keepsUnavailable: boolean,
	) => {
		const current = filters[group];
		if (!current) return;
		const codes = codesOf(trips);
		const next = areMoreComing
			? addOptions(current, codes)
			: fitChoices(current, codes, keepsUnavailable);
		if (next) adjusted[group] = next;
		else delete adjusted[group];
	};
	const [srcCodes, dstCodes] = swapSrcDstAirports
		? [getToAirportsCodes, getFromAirportsCodes]
		: [getFromAirportsCodes, getToAirportsCodes];

	adjust('airlines', getAirlineCodes, true);
	adjust('cities', getCityCodes, true);
	adjust('srcAirports', srcCodes, retainUnavailableAirportDeselections);
	adjust('dstAirports', dstCodes, retainUnavailableAirportDeselections);
	return Object.keys(adjusted).length > 0 ? adjusted : undefined;
}

const chosenAmong = (codes: string[], current: Choices): Choices =>
	Object.fromEntries(codes.map((code) => [code, current[code] ?? true]));

/** Returns nothing if nothing is deselected. */
const addOptions = (current: Choices, codes: string[]) =>
	Object.values(current).includes(false)
		? { ...current, ...chosenAmong(codes, current) }
		: undefined;

/** Returns nothing if the choices would hide no trips, or all of them. */
function fitChoices(current: Choices, codes: string[], keepsUnavailable: boolean) {
	const offered = chosenAmong(codes, current);
	const dropped = Object.entries(current).filter(([, chosen]) => chosen === false);
	const keeps = keepsUnavailable && dropped.length > 0;
	const values = Object.values(offered);
	if (!values.includes(true) || (!values.includes(false) && !keeps)) return undefined;
	return keeps ? { ...offered, ...Object.fromEntries(dropped) } : offered;
}
