import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** The way back leaves from where the way out arrived. */
export function swapAirports(filters: FlightFilterSet | undefined): FlightFilterSet | undefined {
	if (!filters) return undefined;
	const { srcAirports, dstAirports, ...others } = filters;
	return {
		...others,
		...(dstAirports && { srcAirports: dstAirports }),
		...(srcAirports && { dstAirports: srcAirports }),
	};
}
