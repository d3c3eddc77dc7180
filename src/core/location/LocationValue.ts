/** How a place was found; the higher, the better. */
export const LocationSource = { IP: 0, GEO_FAST: 1, GEO_ACCURATE: 2 } as const;
export type LocationSource = (typeof LocationSource)[keyof typeof LocationSource];

/** The nearest airport and the city around it. */
export type AirportInfo = {
	/** Airport code. */
	src: string;
	name: string;
	city: string;
	state?: string;
	country: string;
	/** The city's id for hotel searches. */
	objectID?: string | number;
	nearest: true;
	/** The position that the airport was found by, if any. */
	latitude?: number;
	longitude?: number;
};

export type LocationValue = { airport: AirportInfo; source: LocationSource };
