import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { dayjs } from '@/core/dates/dayjs';
import type { AgeCategory } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { Traveler } from './Traveler';

/** The birthdays with which infants become children, and children adults. */
const childAge = 2;
const adultAge = 12;

/** The days of a booking's first and last flight, "YYYY-MM-DD". */
export type FlightDays = { first: string; last: string };

export const flightDaysOf = (trip: Trip, tripReturn = trip): FlightDays => ({
	first: trip.getDepartureDate().slice(0, 10),
	last: tripReturn.getSegments().at(-1)?.departure.time.slice(0, 10) ?? '',
});

const today = () => DateFormatter.dateNowApiFormat();

/** The day when the age counts. An infant who turns two on the way needs a seat to fly back. */
function dayFor(type: AgeCategory, days?: FlightDays) {
	if (!days) return today();
	return type === 'infant_lap' ? days.last : days.first;
}

/** The age in years. Compares dates as text, because a birthday has no time zone. */
function ageOn(day: string, { birthday = '' }: Traveler): number | undefined {
	const date = /^\d{4}-\d\d-\d\d/.exec(birthday)?.[0];
	if (!date) return undefined;
	const years = Number(day.slice(0, 4)) - Number(date.slice(0, 4));
	return day.slice(5) < date.slice(5) ? years - 1 : years;
}

export const isAdult = (traveler: Traveler, day = today()) =>
	(ageOn(day, traveler) ?? 0) >= adultAge;

function fits(traveler: Traveler, type: AgeCategory, days?: FlightDays) {
	const age = ageOn(dayFor(type, days), traveler);
	if (age === undefined) return false;
	if (type === 'adult') return age >= adultAge;
	if (type !== 'child') return age < childAge;
	// Without places for infants, they count as children.
	return age < adultAge && (age >= childAge || !Config.getBooleanValue('isInfantsSupportEnabled'));
}

/** The saved travellers who may be meant for a place. */
export const travelersFor = (
	type: AgeCategory,
	savedTravelers: readonly Traveler[] = [],
	days?: FlightDays,
) => (type === 'adult' ? savedTravelers : savedTravelers.filter((one) => fits(one, type, days)));

const { age: titles, description: ages } = LocalizedStrings.traveler;
const places: Record<AgeCategory, { title: string; ages: string }> = {
	adult: { title: titles.adult, ages: ages.adult },
	child: { title: titles.child, ages: ages.child },
	infant_seat: { title: titles.infantSeat, ages: ages.infantSeat },
	infant_lap: { title: titles.infantLap, ages: ages.infantLap },
};

const { seatSelection, travelers: texts } = LocalizedStrings.flights.booking;

/** "Traveler 2 - Infant (lap)" */
export const placeTitle = (index: number, type: AgeCategory) =>
	seatSelection.traveler(index + 1, places[type].title);

/** Names the place whose traveller has the wrong age. Guests of hotels may have any age. */
export function ageError({ type, ...traveler }: Traveler, index: number, days?: FlightDays) {
	if (!type || !days || !traveler.birthday || fits(traveler, type, days)) return undefined;
	const day = DateFormatter.birthDateFormat(dayFor(type, days));
	return texts.error.ageOnDay(placeTitle(index, type), day, places[type].ages);
}

/** Children also need company. */
export function ageErrors(travelers: readonly Traveler[], days?: FlightDays): string[] {
	const day = dayFor('adult', days);
	const isAlone =
		travelers.some((one) => ageOn(day, one) !== undefined) &&
		!travelers.some((one) => isAdult(one, day));
	return [
		...travelers.flatMap((one, index) => ageError(one, index, days) ?? []),
		...(isAlone ? [texts.error.age(adultAge, adultAge)] : []),
	];
}

/**
 * The earliest selectable birthday for a place, in milliseconds; undefined if there is no limit. It
 * leaves a year more than fits: browsers move a date before it into the next year, and then the
 * traveller has to learn that the age is wrong.
 */
export function minimumTravelerBirthdateTimestamp(type: AgeCategory) {
	if (type === 'adult') return undefined;
	const tooOld = type === 'child' ? adultAge : childAge;
	const birthday = dayjs.utc(today()).subtract(tooOld + 1, 'year');
	return birthday.add(1, 'day').valueOf();
}
