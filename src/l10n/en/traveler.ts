/**
 * Holds the English names and age ranges of travelers. The ranges meet without overlap: 11 is
 * still a child, 12 an adult. Both infant kinds share 0-1, as they differ by seat, not age.
 */
export const traveler = {
	traveler_age_adult: 'Adult',
	traveler_age_child: 'Child',
	traveler_age_infant_seat: 'Infant (seat)',
	traveler_age_infant_lap: 'Infant (lap)',
	traveler_description_adult: '12+',
	traveler_description_child: '2-11',
	traveler_description_infant_seat: '0-1',
	traveler_description_infant_lap: '0-1',
} as const;
