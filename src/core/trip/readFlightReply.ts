import { fieldsOf, flagOf, textOf, textsOf } from '../backend/sentValues';
import type {
	FlightItinerary,
	FlightRecord,
	FlightSearchResponse,
	NameMap,
} from './FlightSearchResponse';

/**
 * Fills in what a reply lacks, so that its trips can be shown. Airlines and cities without a name
 * appear by their codes. Undefined without itineraries.
 */
export function readFlightReply(
	reply: Partial<FlightSearchResponse> | null | undefined,
): FlightSearchResponse | undefined {
	if (!reply?.itineraries?.outbound) return undefined;
	const { outbound, inbound } = reply.itineraries;
	return {
		...reply,
		info: { from: readPlace(reply.info?.from), to: readPlace(reply.info?.to) },
		itineraries: { outbound: readItineraries(outbound), inbound: readItineraries(inbound) },
		flights: readFlightRecords(reply.flights),
		airlines: readNames(reply.airlines),
		cities: readNames(reply.cities),
		airports: readNames(reply.airports),
	};
}

/** Leaves out empty entries. PHP sends a list with gaps as an object. */
const readItineraries = (
	sent: readonly (FlightItinerary | null)[] | null | undefined,
): FlightItinerary[] =>
	Object.values(sent ?? [])
		.filter((itinerary) => itinerary !== null)
		.map((itinerary) => ({
			...itinerary,
			vi: flagOf(itinerary.vi),
			inbound: readItineraries(itinerary.inbound),
		}));

const readFlightRecords = (
	sent: Record<string, FlightRecord | null> | null | undefined,
): Record<string, FlightRecord> =>
	Object.fromEntries(
		Object.entries(sent ?? {}).flatMap(([key, flight]) =>
			flight ? [[key, { ...flight, segments: Object.values(flight.segments ?? []) }]] : [],
		),
	);

function readPlace(sent: unknown) {
	const { city, airports } = fieldsOf(sent);
	return { city: textOf(city) ?? '', airports: textsOf(airports) };
}

const readNames = (sent: unknown): NameMap =>
	Object.fromEntries(
		Object.entries(fieldsOf(sent)).flatMap(([code, entry]) => {
			const name = textOf(fieldsOf(entry).name);
			return name ? [[code, { name }]] : [];
		}),
	);
