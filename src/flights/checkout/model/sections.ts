/** The steps of a checkout, in their order. */
export const CollapseSections = [
	'fare_classes',
	'traveler_information',
	'seat_selection',
	'payment_information',
	'trip_protection',
] as const;

export type CollapseSection = (typeof CollapseSections)[number];
