/*
 * Checks how birthdays decide who may take a place in a booking: the errors for wrong ages, the
 * saved travellers on offer and the earliest selectable birthday. The clock is frozen because
 * today's date counts when no flight days are given. With them, lap infants are measured on the
 * last day, others on the first.
 */
import type { AgeCategory } from '@/core/passengers/Passengers';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { Traveler } from './Traveler';
import { ageErrors, minimumTravelerBirthdateTimestamp, travelersFor } from './travelerAge';

const days = { first: '2027-03-10', last: '2027-03-20' };
const adult = { type: 'adult' as const, birthday: '1990-05-01' };

// An evening in New York, when it is March in UTC.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-02-28T22:00:00-05:00') }));

// Both sides of each age limit: born on 2025-03-21, a lap infant is still 1 on 2027-03-20; born a
// day earlier, it turns 2 that day.
test.each<[AgeCategory, string, string | undefined]>([
	['infant_lap', '2025-03-21', undefined],
	['infant_lap', '2025-03-20', 'Infant (lap): the age on 03/20/2027 has to be 0-1.'],
	['infant_seat', '2025-03-11', undefined],
	['infant_seat', '2025-03-10', 'Infant (seat): the age on 03/10/2027 has to be 0-1.'],
	['child', '2025-03-10', undefined],
	['child', '2025-03-11', 'Child: the age on 03/10/2027 has to be 2-11.'],
	['child', '2015-03-11', undefined],
	['child', '2015-03-10', 'Child: the age on 03/10/2027 has to be 2-11.'],
	['adult', '2015-03-10', undefined],
	['adult', '2015-03-11', 'Adult: the age on 03/10/2027 has to be 12+.'],
	['child', '', undefined],
])('in the place of type %s, a traveller born on %s: %s', (type, birthday, error) => {
	expect(ageErrors([adult, { type, birthday }], days)).toEqual(
		error ? [`Traveler 2 - ${error}`] : [],
	);
});

test('who was born on 29 February is a year older on 1 March', () => {
	const infant = { type: 'infant_lap' as const, birthday: '2024-02-29' };
	const errorsOn = (last: string) => ageErrors([adult, infant], { first: '2026-02-01', last });
	// As text, 02-28 sorts before 02-29, so the age is still 1; 03-01 sorts after it, which makes
	// it 2.
	expect(errorsOn('2026-02-28')).toEqual([]);
	expect(errorsOn('2026-03-01')).toHaveLength(1);
});

test('children may be infants where these have no places of their own', () => {
	LocalDataStorage.setConfigOverrides({ isInfantsSupportEnabled: false });
	expect(ageErrors([adult, { type: 'child', birthday: '2026-01-01' }], days)).toEqual([]);
	LocalDataStorage.setConfigOverrides();
});

test('saved travellers are offered where they fit on the day of the flight', () => {
	const saved: Traveler[] = [
		'1990-05-01',
		'2015-03-05',
		'2020-05-01',
		'2025-03-15',
		'2026-05-01',
		'',
	].map((birthday) => ({ birthday }));
	const offered = (type: AgeCategory, flightDays?: typeof days) =>
		travelersFor(type, saved, flightDays).map((one) => saved.indexOf(one));
	expect(offered('adult', days)).toEqual([0, 1, 2, 3, 4, 5]);
	expect(offered('child', days)).toEqual([2]);
	// Born on 2025-03-15, number 3 is 1 on the first flight day but 2 on the last, so a seat fits
	// and a lap doesn't.
	expect(offered('infant_seat', days)).toEqual([3, 4]);
	expect(offered('infant_lap', days)).toEqual([4]);
});

test('a birthday that is a year too early can be selected', () => {
	const earliest = (type: AgeCategory) =>
		new Date(minimumTravelerBirthdateTimestamp(type) ?? 0).toISOString().slice(0, 10);
	// Counted from 28 February, the local day: 13 years back plus a day, and 3 years back plus a
	// day.
	expect([earliest('child'), earliest('infant_lap')]).toEqual(['2014-03-01', '2024-02-29']);
});
