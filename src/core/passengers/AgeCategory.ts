/**
 * Names the age groups, as constants and as a type.
 */
export const AgeCategory = {
	ADULT: 'adult',
	CHILD: 'child',
	INFANT_LAP: 'infant_lap',
	INFANT_SEAT: 'infant_seat',
} as const;

export type AgeCategory = (typeof AgeCategory)[keyof typeof AgeCategory];
