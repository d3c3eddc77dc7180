import type { FlightItinerary, FlightRecord, FlightSearchResponse } from './FlightSearchResponse';
import {
	compressIata,
	durationLabel,
	type FlightFacts,
	flightFacts,
	hiddenCitySaving,
	shortAirlineName,
} from './flightFacts';

export type TripType = 'hiddenCity' | 'vi' | 'standard';
export type StopsKey = 'none' | 'one' | 'many';

const NO_FLIGHT: FlightRecord = { data: '', segments: [], count: 0 };

/** An itinerary with the reply that contains its flights and cities. */
export class Trip {
	/** The smallest hidden-city saving that is shown, in US dollars. */
	static readonly MIN_SAVINGS = 5;

	/** The same itinerary with the price from a search that the backend filtered. */
	flightDataBackendFilters: FlightItinerary | undefined;
	private knownFlight: FlightRecord | undefined;
	private knownFacts: FlightFacts | undefined;

	constructor(
		readonly flightData: FlightItinerary,
		readonly response: FlightSearchResponse,
		/** On a return: the chosen departure. */
		readonly departTrip?: Trip,
	) {}

	setFlightDataBackendFilters(itinerary?: FlightItinerary | null) {
		this.flightDataBackendFilters = itinerary ?? undefined;
	}

	getResponse() {
		return this.response;
	}

	getFlights() {
		return this.response.flights;
	}

	getDepartTrip() {
		return this.departTrip;
	}

	getFlightData() {
		return this.flightDataBackendFilters ?? this.flightData;
	}

	getFlightKey() {
		return this.getFlightData().flight;
	}

	getMetaHash() {
		return this.getFlightData().data;
	}

	/** Undefined if the reply lacks the flight. Lists leave such itineraries out. */
	getFlight(): FlightRecord | undefined {
		// Cached, since sorting calls this thousands of times.
		this.knownFlight ??= this.response.flights[this.getFlightKey()];
		return this.knownFlight;
	}

	getFlightHash() {
		return this.flight.data;
	}

	getSegments() {
		return this.flight.segments;
	}

	getFlightCodeLimited() {
		return this.facts.code;
	}

	getFlightCodeLimitedShort() {
		return this.facts.shortCode;
	}

	getFlightCode(): string {
		const own = this.getFlightCodeLimited();
		return this.departTrip ? `${this.departTrip.getFlightCode()},${own}` : own;
	}

	getSrcAirport() {
		return this.getSegments()[0]?.departure.airport ?? '';
	}

	/** The airport where the traveller leaves the trip. */
	getDstAirport() {
		return this.lastFlownSegment?.arrival.airport ?? '';
	}

	/** The airport where the ticket ends. */
	getDstAirportSkipped() {
		return this.getSegments().at(-1)?.arrival.airport ?? '';
	}

	getAirlines() {
		return this.facts.airlines;
	}

	getLayoverAirports() {
		return this.facts.layoverAirports;
	}

	getRoute() {
		return compressIata(this.getSrcAirport()) + compressIata(this.getDstAirport());
	}

	/** The route of matching return flights. */
	getInboundRoute() {
		return compressIata(this.getDstAirport()) + compressIata(this.getSrcAirport());
	}

	getAirlineName(code: string) {
		return this.response.airlines[code]?.name ?? code;
	}

	getCityName(airport: string) {
		return this.response.cities[airport]?.name ?? airport;
	}

	getAirportName(code: string) {
		return this.response.airports?.[code]?.name;
	}

	getSrcCityName() {
		return this.getCityName(this.getSrcAirport());
	}

	getDstCityName() {
		return this.getCityName(this.getDstAirport());
	}

	getFinalDestinationCityName() {
		return this.getCityName(this.getDstAirportSkipped());
	}

	getAirlinesLabel(severalAirlines = 'Multiple') {
		const flown = this.getSegments().slice(0, this.getNumFlights());
		const airline = flown[0]?.airline;
		const isOnlyOne = flown.every((segment) => segment.airline === airline);
		return airline && isOnlyOne ? shortAirlineName(this.getAirlineName(airline)) : severalAirlines;
	}

	/** In seconds, like all durations here. */
	getDuration() {
		return this.flight.duration ?? 0;
	}

	getFlightDurations() {
		return this.facts.flightDurations;
	}

	getLayoverDurations() {
		return this.facts.layoverDurations;
	}

	getLayoverDuration() {
		return this.facts.layoverDuration;
	}

	getFlightLegDuration() {
		return this.getDuration() - this.getLayoverDuration();
	}

	/** Duration with the segments that the traveller doesn't fly, for the ticket's time line. */
	getActualDuration() {
		return this.facts.actualDuration;
	}

	getDurationInHours() {
		return Math.round(this.getDuration() / 3600);
	}

	getDurationByInterval(minutes: number) {
		return Math.ceil(this.getDuration() / 60 / minutes);
	}

	/**
	 * For sorting: rounds up to quarter hours, so that trips of similar duration are sorted by price.
	 */
	getDurationIn15m() {
		return this.getDurationByInterval(15);
	}

	getFormattedDuration() {
		return durationLabel(this.getDuration() / 60);
	}

	getDepartureDate() {
		return this.getSegments()[0]?.departure.time ?? '';
	}

	getArrivalDate() {
		return this.lastFlownSegment?.arrival.time ?? '';
	}

	getTakeOffTime(short = true) {
		return short ? this.getDepartureDate().slice(11, 16) : this.getDepartureDate();
	}

	getLandingTime(short = true) {
		return short ? this.getArrivalDate().slice(11, 16) : this.getArrivalDate();
	}

	/** Local time at the airport, in minutes after midnight. */
	getTakeOffTimeInDecimal() {
		return this.facts.takeOffMinutes;
	}

	getLandingTimeInDecimal() {
		return this.facts.landingMinutes;
	}

	getNumFlights() {
		return this.flight.count;
	}

	getNumActualFlights() {
		return this.getSegments().length;
	}

	getNumStops() {
		return this.getNumFlights() - 1;
	}

	getNumStopsKey(): StopsKey {
		const stops = this.getNumStops();
		if (stops <= 0) return 'none';
		return stops === 1 ? 'one' : 'many';
	}

	/** US cents for all passengers. */
	getCost() {
		const { round_trip_price, min_round_trip_price } = this.getFlightData();
		return round_trip_price ?? min_round_trip_price ?? this.getTwoOneWayCost();
	}

	getTwoOneWayCost() {
		return (this.departTrip?.getFlightData().one_way_price ?? 0) + this.oneWayCost;
	}

	getAnalyticsCost(full = false) {
		return full || this.isRoundTrip() ? this.getCost() : this.oneWayCost;
	}

	hasOneWayPrice() {
		return this.oneWayCost !== 0;
	}

	getCostInDollars() {
		return Math.floor(this.getCost() / 100);
	}

	getOneWayPriceInDollars() {
		return Math.floor(this.oneWayCost / 100);
	}

	isRoundTrip() {
		return Boolean(this.getFlightData().round_trip_price);
	}

	isDepartingOfRoundTrip() {
		return Boolean(this.getFlightData().min_round_trip_price);
	}

	/** Whether the return is sold as a separate one-way ticket. */
	hasSeparateTickets() {
		return this.departTrip !== undefined && !this.isRoundTrip();
	}

	isHiddenCity() {
		return this.getNumFlights() !== this.getNumActualFlights();
	}

	isVirtualInterline() {
		return Boolean(this.getFlightData().vi);
	}

	isVirtualInterlineSegmentAtIndex(index: number) {
		const segment = this.getSegments()[index];
		const next = this.getSegments()[index + 1];
		return next !== undefined && (next.group ?? null) !== (segment?.group ?? null);
	}

	getType(): TripType {
		if (this.isHiddenCity()) return 'hiddenCity';
		return this.isVirtualInterline() ? 'vi' : 'standard';
	}

	/**
	 * Saving in US dollars compared with the regular ticket to the same city; undefined if it is too
	 * small.
	 */
	calculateSavings(minimum = Trip.MIN_SAVINGS) {
		if (!this.isHiddenCity()) return undefined;
		const cents = hiddenCitySaving(this.getMetaHash());
		return cents !== undefined && cents / 100 >= minimum ? cents / 100 : undefined;
	}

	/**
	 * Saving of two one-way tickets compared with the round trip on the same flights, in US cents.
	 */
	calculateSeparateTicketsSavings(outbound: FlightItinerary) {
		if (!this.hasSeparateTickets() || !outbound.inbound) return undefined;
		const key = this.getFlightKey();
		const same = outbound.inbound.find(({ flight }) => flight === key) ?? outbound.inbound[0];
		const saving = (same?.round_trip_price ?? 0) - this.getTwoOneWayCost();
		return saving > 0 ? saving : undefined;
	}

	private get flight() {
		return this.getFlight() ?? NO_FLIGHT;
	}

	private get facts() {
		this.knownFacts ??= flightFacts(this.flight);
		return this.knownFacts;
	}

	private get lastFlownSegment() {
		return this.getSegments()[this.getNumFlights() - 1];
	}

	private get oneWayCost() {
		return this.getFlightData().one_way_price ?? 0;
	}
}
