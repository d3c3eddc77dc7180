import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';

export type SearchReply = Partial<FlightSearchResponse>;

/** The city that the backend names while it has found nothing yet. */
const WAITING = 'update your search...';

/** A reply with flights in it; undefined for a refusal and for one that has found none so far. */
export const readFlights = (reply: SearchReply): FlightSearchResponse | undefined =>
	reply.success !== false && reply.itineraries?.outbound?.length
		? {
				...reply,
				info: reply.info ?? { from: NOWHERE, to: NOWHERE },
				itineraries: reply.itineraries,
				flights: reply.flights ?? {},
				airlines: reply.airlines ?? {},
				cities: reply.cities ?? {},
			}
		: undefined;

const NOWHERE = { city: '', airports: [] };

/** Nothing but a promise that fares are on their way. */
export const isPlaceholder = (reply: SearchReply) =>
	reply.incomplete === true && reply.info?.to?.city === WAITING;
