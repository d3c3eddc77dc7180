import { fieldsOf, textOf, textsOf } from '../backend/sentValues';
import type { FlightSearchResponse, NameMap } from './FlightSearchResponse';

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
		// PHP sends a list with gaps as an object.
		itineraries: { outbound: Object.values(outbound), inbound: Object.values(inbound ?? []) },
		flights: reply.flights ?? {},
		airlines: readNames(reply.airlines),
		cities: readNames(reply.cities),
		airports: readNames(reply.airports),
	};
}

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
