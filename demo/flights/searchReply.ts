/*
 * Builds the reply to a flight search from priced offers. Itineraries hold the prices and refer to
 * their flights by key, while flights, airlines, cities and airports go into lookup tables.
 * Returns stay nested in their outbound itinerary, but their journeys join the same tables, so
 * that their keys can be found there. Prices arrive already multiplied by the factor; the saving
 * is multiplied here.
 */
import type {
	FlightItinerary,
	FlightRecord,
	FlightSearchResponse,
	NameMap,
} from '@/core/trip/FlightSearchResponse';
import { airlines } from '../data/airlines';
import type { Airport } from '../data/airports';
import type { PricedJourney } from './fares';
import { durationOf, firstLeg, type Journey, keyOf, writeFlightHash } from './Journey';
import { localDate, localTime } from './localTime';

/** A journey with its prices, and with its returns if they are known. */
export interface Offer {
	priced: PricedJourney;
	prices: Pick<FlightItinerary, 'one_way_price' | 'round_trip_price' | 'min_round_trip_price'>;
	/**
	 * Only one level deep: searchReply collects the flights of these offers, but not of returns
	 * nested within them.
	 */
	inbound?: Offer[];
}

const seconds = (milliseconds: number) => Math.round(milliseconds / 1000);

/**
 * Links an itinerary to its entry in `flights`, so both must get their key here. The date is the
 * local one at the first airport.
 */
function flightKey(journey: Journey) {
	const { takeOff, from } = firstLeg(journey);
	return `${keyOf(journey)}@${localDate(takeOff, from.timeZone)}`;
}

/**
 * The second part of `data` holds the saving of all travellers, as do the prices; the others make it
 * unique for each offer.
 */
function itinerary({ priced, prices, inbound }: Offer, factor: number): FlightItinerary {
	const { journey, saving } = priced;
	const key = flightKey(journey);
	// A saving of 2000 with a factor of 1.5 is written as [0,0,3000].
	const savings = JSON.stringify({ savings: [0, 0, Math.round(saving * factor)] });
	return {
		flight: key,
		data: [key, savings, prices.round_trip_price ? 'return' : 'single'].join('|'),
		...prices,
		...(journey.secondTicketFrom && { vi: true }),
		...(inbound && { inbound: inbound.map((offer) => itinerary(offer, factor)) }),
	};
}

/**
 * The count is taken from the flown legs but the segments from all legs, so the two can differ. A
 * secondTicketFrom of 1 puts the first leg into group 0 and the later ones into group 1; without
 * it all are in group 0.
 */
const flightRecord = (journey: Journey): FlightRecord => ({
	data: writeFlightHash(journey),
	count: journey.flown,
	duration: seconds(durationOf(journey)),
	segments: journey.legs.map(({ airline, number, from, to, takeOff, landing }, index) => ({
		airline,
		flight_number: number,
		duration: seconds(landing - takeOff),
		departure: { airport: from.code, time: localTime(takeOff, from.timeZone) },
		arrival: { airport: to.code, time: localTime(landing, to.timeZone) },
		group: index < (journey.secondTicketFrom ?? Number.POSITIVE_INFINITY) ? 0 : 1,
	})),
});

/**
 * If a code occurs twice, the last entry wins.
 */
const names = <Item>(items: Iterable<Item>, entry: (item: Item) => [string, string]): NameMap =>
	Object.fromEntries(
		[...items].map((item) => {
			const [code, name] = entry(item);
			return [code, { name }];
		}),
	);

export interface Search {
	from: { title: string; airports: Airport[] };
	to: { title: string; airports: Airport[] };
	/** The price for all travellers, relative to one adult in economy. */
	factor: number;
}

/**
 * A single airport is shown by its own city; several, or none, by the title.
 */
const searchedPlace = ({ title, airports }: Search['from']) => ({
	city: airports.length === 1 ? (airports[0]?.city ?? title) : title,
	airports: airports.map(({ code }) => code),
});

export function searchReply(
	{ from, to, factor }: Search,
	outbound: Offer[],
	inbound: Offer[],
	incomplete: boolean,
): FlightSearchResponse {
	const itineraries = (those: Offer[]) => those.map((offer) => itinerary(offer, factor));
	// Nested returns need flight records too. A journey that occurs in several offers still ends
	// up as one entry, since the table is keyed by flight.
	const offers = [...outbound, ...outbound.flatMap((offer) => offer.inbound ?? []), ...inbound];
	const journeys = offers.map(({ priced }) => priced.journey);
	const legs = journeys.flatMap((journey) => journey.legs);
	// The set compares objects, not codes; equal codes merge later in names.
	const airports = new Set(legs.flatMap((leg) => [leg.from, leg.to]));
	return {
		success: true,
		incomplete,
		show_loading: incomplete,
		info: { from: searchedPlace(from), to: searchedPlace(to) },
		itineraries: { outbound: itineraries(outbound), inbound: itineraries(inbound) },
		flights: Object.fromEntries(
			journeys.map((journey) => [flightKey(journey), flightRecord(journey)]),
		),
		airlines: names(new Set(legs.map(({ airline }) => airline)), (code) => [
			code,
			airlines[code]?.name ?? code,
		]),
		cities: names(airports, ({ code, city }) => [code, city]),
		airports: names(airports, ({ code, name }) => [code, name]),
	};
}
