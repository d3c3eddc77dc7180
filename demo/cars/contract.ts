/*
 * Builds the contract of a rental from fixed texts and from what its company and car allow.
 * `contractOf` puts the parts together, while `carOf`, `companyOf` and `informationOf` are
 * exported so that other replies can describe a rental in the same way. The company's flags decide
 * which parts are null, undefined or worded differently. Picture paths are stored without a host,
 * so the origin of the request is put in front of them.
 */
import { seeded } from '../data/seeded';
import type { Desk, Rental } from './rentals';

/**
 * Sent as it stands, with markup, a marker between "#" signs and an empty entry, so whoever shows
 * it must handle all three.
 */
const information = [
	'The driver shows a licence that is at least one year old. #DRIVER_LICENSE#',
	'The car is picked up within <b>one hour</b> of the time booked; later it may be gone.',
	'',
	'Drivers under 25 pay a fee at the counter.',
];

/**
 * Carries an entity, a marker at the start and a null entry; readers can't assume that each item
 * is text.
 */
const conditions = [
	'The card &amp; the licence carry the same name.',
	'#DEPOSIT# A deposit of up to $300 is held on the card until the car is back.',
	'Bring the car back with as much fuel as it had.',
	null,
];

/**
 * Titles and texts both contain HTML, and a title may be null.
 */
const policies = [
	{
		title: 'Fuel &amp; tolls',
		text: 'The tank is full at the start.<br><br>Tolls are charged to the card, with a fee of $3.95 a day.',
	},
	{ title: 'Across the border', text: 'Ask at the counter before you leave the country.' },
	{ title: 'Caf&eacute; at the desk', text: 'Open as long as the desk.' },
	{ title: null, text: 'Nobody knows what this was about.' },
];

/** The members that describe the car in every reply about a rental. */
export const carOf = ({ model, image, hasUnlimitedMileage }: Rental, origin: string) => ({
	description: model.name,
	image: image ? origin + image : null,
	passengers: model.passengers,
	bags: String(model.bags),
	transmission: model.transmission,
	unlimited_mileage: hasUnlimitedMileage,
});

/**
 * A missing logo becomes null, since joining it to the origin would give an address ending in
 * "undefined".
 */
export const companyOf = ({ company, logo }: Rental, origin: string) => ({
	name: company.name,
	logo: logo ? origin + logo : null,
});

/** The rules of the rental, also for booked cars. */
export const informationOf = ({ company }: Rental) => (company.hasNoLogo ? null : information);

/** Some companies have no child seats, one describes them in its own words. */
function childSeatsOf({ company, model }: Rental) {
	// Undefined, unlike null, makes the member disappear from the JSON.
	if (company.hasNoPositions) return undefined;
	// Seeded by company and model only, so the counts don't depend on the dates or the desk.
	const random = seeded('seats', company.name, model.name);
	return {
		booster: { available: random.whole(0, 4) },
		toddler: {
			available: random.whole(1, 3),
			...(company.isInTown && {
				name: 'Seat with a harness',
				description: 'For children from two to four, $9 a day',
			}),
		},
		infant: { available: random.whole(0, 2), name: null },
	};
}

/**
 * Takes the coordinates off the desk, so the contract's stops have opening hours but no `lat` and
 * `lng`.
 */
function stopOf({ lat, lng, ...desk }: Desk, { company }: Rental) {
	// Desks in town close at midday and open again in the evening, with no closing time given for
	// that last period. Airport desks have one long period.
	const hours = company.isInTown
		? [
				{ open: '08:00', close: '12:30' },
				{ open: '13:30', close: '18:00' },
				{ open: '20:00', close: null },
			]
		: [{ open: '06:00', close: '23:30' }];
	return { ...desk, operation_hours: company.hasNoPositions ? undefined : hours };
}

export const contractOf = (rental: Rental, origin: string) => ({
	car: { ...carOf(rental, origin), child_seats: childSeatsOf(rental) },
	company: companyOf(rental, origin),
	pickup: stopOf(rental.pickup, rental),
	dropoff: stopOf(rental.dropoff, rental),
	price: rental.price,
	important_information: informationOf(rental),
	booking_conditions: conditions,
	policies: rental.company.isVague ? undefined : policies,
});
