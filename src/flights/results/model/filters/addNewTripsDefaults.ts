import { type Choices, type FlightFilterSet, selectsNewOptions } from '@/core/trip/FlightFilterSet';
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

/**
 * Updates the filters for new trips: deselected options stay deselected, and new ones are selected
 * unless the traveller wants only one.
 */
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

function chosenAmong(codes: string[], current: Choices): Choices {
	const usual = selectsNewOptions(current);
	return Object.fromEntries(codes.map((code) => [code, current[code] ?? usual]));
}

/** Returns nothing if nothing is deselected. */
const addOptions = (current: Choices, codes: string[]) =>
	Object.values(current).includes(false)
		? { ...current, ...chosenAmong(codes, current) }
		: undefined;

/** Returns nothing if the choices would hide no trips, or all of them. */
function fitChoices(current: Choices, codes: string[], keepsUnavailable: boolean) {
	const offered = chosenAmong(codes, current);
	const keeps = keepsUnavailable && Object.values(current).includes(false);
	const values = Object.values(offered);
	if (!values.includes(true) || (!values.includes(false) && !keeps)) return undefined;
	return keeps ? { ...current, ...offered } : offered;
}
