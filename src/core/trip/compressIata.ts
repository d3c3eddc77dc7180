const AIRPORTS_BY_CITY = {
	NYC: ['JFK', 'EWR', 'LGA'],
	CHI: ['ORD', 'MDW'],
	WAS: ['IAD', 'DCA', 'BWI'],
	MIL: ['LIN', 'MXP', 'BGY'],
	YTO: ['YTZ', 'YYZ'],
	PAR: ['ORY', 'CDG'],
	TYO: ['NRT', 'HND'],
	LON: ['LGW', 'LCY', 'LTN', 'LHR', 'STN'],
};

const cityByAirport = new Map(
	Object.entries(AIRPORTS_BY_CITY).flatMap(([city, airports]) =>
		airports.map((airport) => [airport, city]),
	),
);

/** Airports of one big city count as one place: a return may land at another of them. */
export const compressIata = (code: string) => cityByAirport.get(code) ?? code;
