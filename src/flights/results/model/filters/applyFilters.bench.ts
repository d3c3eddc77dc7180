/*
 * Times the filtering and sorting of 2,000 generated itineraries under a few filter sets, from
 * none at all to one that fills almost every group. Each set is run twice on the same trips and
 * reported in milliseconds against a limit of 50.
 */
import { report } from '@test/report';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { manyFlights } from '@/core/trip/manyFlights.fixture';
import { sampleReply } from '@/core/trip/sampleReply.fixture';
import { Trip } from '@/core/trip/Trip';
import { applyFilters } from './applyFilters';

const reply = sampleReply(manyFlights(2000));
/**
 * The bounds are in seconds, 86,400 being 24 hours. Without active: true the duration rules would
 * be left out and their cost not measured.
 */
const wholeSpan = { lower: 0, upper: 86_400, active: true };
const changes: Record<string, FlightFilterSet> = {
	'no filter': {},
	'by duration': { sort: 'duration' },
	'by value': { sort: 'value' },
	'every filter': {
		sort: 'value',
		types: { hiddenCity: true, vi: true, standard: true },
		stops: { none: true, one: true, many: true },
		airlines: { AA: true, DL: true, UA: true, B6: true },
		cities: { CLT: true, ORD: true, DFW: true, DEN: true, ATL: true, PHX: true, SLC: true },
		departingTakeOff: { lower: 60, upper: 1439 },
		departingLanding: { lower: 60, upper: 1439 },
		flightDuration: { departing: wholeSpan },
		layoverDuration: { departing: wholeSpan },
		srcAirports: { JFK: true },
		dstAirports: { LAX: true, SLC: true, PHX: true },
	},
};

for (const [name, filters] of Object.entries(changes)) {
	// Trips cache what filters read, so each run needs new ones, as after a reply.
	const trips = reply.itineraries.outbound.map((itinerary) => new Trip(itinerary, reply));
	// The first turn fills the caches of the new trips and the next one reads them, so the two are
	// reported apart.
	for (const turn of ['first', 'next']) {
		const start = performance.now();
		applyFilters(trips, filters);
		const time = performance.now() - start;
		report(`2,000 itineraries, ${name}, ${turn} change`, time, 'ms', { atMost: 50 });
	}
}
