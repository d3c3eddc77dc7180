/** How the location was determined; a higher value is more accurate. */
export const LocationSource = { IP: 0, GEO_FAST: 1, GEO_ACCURATE: 2 } as const;
export type LocationSource = (typeof LocationSource)[keyof typeof LocationSource];

/** The nearest airport and its city. */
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
	/** The position for which the airport was found, if any. */
	latitude?: number;
	longitude?: number;
};

export type LocationValue = { airport: AirportInfo; source: LocationSource };
