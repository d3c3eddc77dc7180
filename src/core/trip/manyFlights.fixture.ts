/*
 * Generates sample flights from the index alone, so each run gets the same data. Remainders of the
 * index vary stops, airlines, times and prices.
 */
import type { SampleFlight } from './sampleReply.fixture';

const AIRLINES = ['AA', 'DL', 'UA', 'B6', 'WN', 'AS', 'NK', 'F9'];
const HUBS = ['CLT', 'ORD', 'DFW', 'DEN', 'ATL', 'PHX', 'SLC'];

/** Flights from New York to Los Angeles as on a busy day: nonstop, with stops, hidden-city. */
export function manyFlights(amount: number): SampleFlight[] {
	return Array.from({ length: amount }, (_, index) => {
		const hops = index % 4;
		const stops = ['JFK', ...HUBS.slice(index % 4, (index % 4) + hops), 'LAX'];
		// One fewer than the segments, so the last isn't flown. Index 5 has one hop: two segments,
		// count 1. Nonstop flights are left out.
		const count = index % 5 === 0 && hops > 0 ? hops : undefined;
		return {
			segments: stops.slice(1).map((to, place) => {
				// A flight lasts at most 164 minutes, so starts 190 minutes apart leave a layover
				// of at least 26.
				const takeOff = 300 + (index % 600) + place * 190;
				const code = `${pick(AIRLINES, index + place)}${100 + (index % 900)}`;
				return `${code} ${stops[place]} ${time(takeOff)} ${to} ${time(takeOff + 120 + (index % 45))}`;
			}),
			count,
			groups: stops.map((_stop, place) => (index % 7 === 0 ? place : 0)),
			vi: index % 7 === 0,
			min_round_trip_price: 12_000 + ((index * 7919) % 90_000),
			one_way_price: 8_000 + ((index * 104_729) % 60_000),
			data: `x${index}|{"savings":[0,0,${(index * 31) % 9000}]}|y`,
		};
	});
}

const pick = (codes: string[], index: number) => codes[index % codes.length];

function time(minutes: number) {
	const two = (value: number) => String(value).padStart(2, '0');
	// Late connections pass midnight: minute 1,469 becomes 00:29 on the 11th.
	const day = 10 + Math.floor(minutes / 1440);
	return `2030-01-${day}T${two(Math.floor(minutes / 60) % 24)}:${two(minutes % 60)}:00-05:00`;
}
