/*
 * Times building 5,000 trips from one reply and reading their facts. The reply is made once,
 * outside the timing; nine rounds then go over it, and the first round and the median are each
 * reported with a limit of 100 ms.
 */
import { report } from '@test/report';
import { manyFlights } from './manyFlights.fixture';
import { sampleReply } from './sampleReply.fixture';
import { Trip } from './Trip';

/** Calls everything that the list, sorting and filters read of a trip. */
const readAll = (trip: Trip) => [
	trip.getMetaHash(),
	trip.getCostInDollars(),
	trip.getDurationIn15m(),
	trip.getActualDuration(),
	trip.getFormattedDuration(),
	trip.getType(),
	trip.getNumStopsKey(),
	trip.getAirlines(),
	trip.getAirlinesLabel(),
	trip.getLayoverAirports(),
	trip.getFlightDurations(),
	trip.getLayoverDurations(),
	trip.getTakeOffTimeInDecimal(),
	trip.getLandingTimeInDecimal(),
	trip.getSrcAirport(),
	trip.getDstAirport(),
	trip.getFlightCode(),
	trip.calculateSavings(),
];

const reply = sampleReply(manyFlights(5000));
const rounds = Array.from({ length: 9 }, () => {
	const start = performance.now();
	// Trips cache their flight and facts, so each round makes new ones; reused trips would only
	// measure the cache.
	for (const itinerary of reply.itineraries.outbound) readAll(new Trip(itinerary, reply));
	return performance.now() - start;
});
const [first = 0] = rounds;
/**
 * Index 4 is the middle of nine sorted rounds.
 */
const median = rounds.toSorted((a, b) => a - b)[4] ?? 0;
report('5,000 itineraries with all facts, the first time', first, 'ms', { atMost: 100 });
report('5,000 itineraries with all facts, again', median, 'ms', { atMost: 100 });
