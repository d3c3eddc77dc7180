/*
 * Returns a copy of the sheet without the user's restrictions, apart from the other direction's
 * times. Emptying `remembered` matters as much as selecting the options: otherwise the next
 * refresh would bring old deselections back.
 */
import type { Choices } from '@/core/trip/FlightFilterSet';
import { type FiltersSheet, WHOLE_DAY } from './FiltersSheet';

/** Everything selected again. The other direction keeps its times of day. */
export function resetSheet(sheet: FiltersSheet): FiltersSheet {
	// Being inactive, the bound takes on the full span of the trips at the next refresh.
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
