/** Sections and chips stand in this order. */
export const filterKeys = [
	'sort',
	'price',
	'types',
	'stops',
	'departingTakeOff',
	'departingLanding',
	'returningTakeOff',
	'returningLanding',
	'flightDuration',
	'layoverDuration',
	'airlines',
	'srcAirports',
	'dstAirports',
	'cities',
] as const;

export type FilterKey = (typeof filterKeys)[number];
