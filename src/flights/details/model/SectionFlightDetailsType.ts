/** One way of a round trip on separate tickets, booked by itself. */
export type SectionFlightDetailsType = 'TRIP_TO' | 'TRIP_BACK';
