/*
 * Generates the rental cars on offer between two stops, with desks, pictures and prices, and finds
 * one of them again by its token. Nothing is stored: `rentalsFor` combines airports, companies and
 * models, using random values seeded by names and codes, and numbers the results. A token holds
 * both stops and that number, so `rentalByToken` repeats the search and picks the same entry. This
 * works only as long as the same input gives the same list in the same order.
 */
import type { OfferedLocation } from '@/cars/model/CarOffer';
import type { RentalStop } from '@/cars/model/RentalLocation';
import { type Airport, airportsByCode, distance } from '../data/airports';
import { isLand } from '../data/land';
import { placeOf } from '../data/places';
import { drifting, type Seeded, seeded } from '../data/seeded';
import { type Company, companies, type Model, models } from './fleet';

/** Where and when a rental starts or ends, as the app sends it. */
export interface Stop {
	/** A place's slug, or latitude and longitude joined by ",". */
	location: string;
	/** "YYYY-MM-DD" */
	date: string;
	/** "HH:mm" */
	time: string;
}

/** A car on offer: search results and contracts are both made from it. */
export interface Rental {
	/** The rental's id in all requests; encodes all that is needed to find it again. */
	token: string;
	company: Company;
	model: Model;
	/** Paths on this site, including the size of the picture. */
	image: string;
	/**
	 * Absent for companies with `hasNoLogo`.
	 */
	logo?: string;
	hasUnlimitedMileage: boolean;
	canCancel: boolean;
	/**
	 * True only together with `canCancel`.
	 */
	isCancelledForFree: boolean;
	pickup: Desk;
	dropoff: Desk;
	price: ReturnType<typeof priceOf>;
}

export type Desk = RentalStop & OfferedLocation;

const placeWithoutCars = 'LYR';

/** The cars for a rental between two places; undefined where there are no rental cars. */
export async function rentalsFor(pickup: Stop, dropoff: Stop): Promise<Rental[] | undefined> {
	const [from, to] = await Promise.all([airportsAt(pickup), airportsAt(dropoff)]);
	// Undefined means that one end has no airport at all. A pickup only at the airport without
	// cars gives an empty list instead.
	if (from.length === 0 || to.length === 0) return undefined;
	// With the same location at both ends, each car goes back to the airport it came from.
	// Otherwise all cars go to the first airport of the drop-off place.
	const isReturned = pickup.location === dropoff.location;
	// The index put into the token counts through airports, companies and models in this order.
	// Reordering or filtering any of them makes tokens already handed out point to other cars.
	return from
		.filter(({ code }) => code !== placeWithoutCars)
		.flatMap((start) => {
			const end = (isReturned && start) || to[0] || start;
			return companies.flatMap((company) =>
				models
					.filter((model) => seeded('fleet', start.code, company.name, model.name).chance(0.6))
					.map((model) =>
						rentalOf(company, model, deskOf(company, start, pickup), deskOf(company, end, dropoff)),
					),
			);
		})
		.map((rental, index) => ({ ...rental, token: tokenOf(pickup, dropoff, index) }));
}

export async function rentalByToken(token: string): Promise<Rental | undefined> {
	const facts = Buffer.from(token, 'base64url').toString().split('|');
	// The order must match `tokenOf`. A token with fewer parts has no index and finds nothing,
	// while the index "0" is a non-empty text and passes the check.
	const [from = '', start = '', startTime = '', to = '', end = '', endTime = '', index] = facts;
	if (!index) return undefined;
	const rentals = await rentalsFor(
		{ location: from, date: start, time: startTime },
		{ location: to, date: end, time: endTime },
	);
	return rentals?.[Number(index)];
}

const tokenOf = (pickup: Stop, dropoff: Stop, index: number) =>
	Buffer.from(
		[
			...[pickup, dropoff].flatMap(({ location, date, time }) => [location, date, time]),
			index,
		].join('|'),
	).toString('base64url');

async function airportsAt({ location }: Stop): Promise<Airport[]> {
	// A slug without a comma gives a single element, so `longitude` is undefined and the place is
	// looked up by name.
	const [latitude, longitude] = location.split(',').map(Number);
	if (latitude === undefined || longitude === undefined) {
		return (await placeOf(location))?.airports ?? [];
	}
	const here = { latitude, longitude };
	const all = [...(await airportsByCode()).values()];
	// Coordinates lead to one airport, the nearest; at equal distance the earlier one stays.
	return [all.reduce((best, one) => (distance(here, one) < distance(here, best) ? one : best))];
}

const streets = ['Harbor Street', 'Mill Lane', 'Station Road', 'Orchard Avenue', 'Market Square'];

function deskOf(company: Company, airport: Airport, { date, time }: Stop): Desk {
	// The seed leaves out date and time, so a company keeps its address at an airport for every
	// search. The draws share one sequence: without the zip code's draw, the position that follows
	// comes out differently.
	const random = seeded('desk', company.name, airport.code);
	const { name, code, city, state, countryCode: country } = airport;
	const address = company.isInTown
		? `${random.whole(1, 300)} ${random.pick(streets)}`
		: `${random.whole(1, 40)} Terminal Drive`;
	return {
		...(!company.isInTown && { airport: `${name} (${code})` }),
		...(!company.hasNoAddresses && { address, zip_code: String(random.whole(10000, 99999)) }),
		city,
		state,
		country,
		date,
		time,
		...(company.hasNoPositions ? { lat: 0, lng: 0 } : placeNear(airport, company, random)),
	};
}

/** Stays close to the airport, since many airports lie by the sea. */
function placeNear({ latitude, longitude }: Airport, { isInTown }: Company, random: Seeded) {
	// In degrees: 0.05 is about 5.5 km from north to south, and 0.004 about 450 m.
	const reach = isInTown ? 0.05 : 0.004;
	const lat = latitude + random.between(-reach, reach);
	const lng = longitude + random.between(-reach, reach);
	// A point in the water is replaced by the airport's own position rather than drawn again.
	return isLand(lat, lng) ? { lat, lng } : { lat: latitude, lng: longitude };
}

function rentalOf(company: Company, model: Model, pickup: Desk, dropoff: Desk) {
	// Dates are not in the seed, so the terms and picture of a car stay the same when only the
	// days change. The draws below depend on their order, and a new one in between would change
	// those after it.
	const random = seeded('rental', company.name, model.name, pickup.city);
	const canCancel = random.chance(0.75);
	return {
		company,
		model,
		image: imageOf(model, random),
		logo: company.hasNoLogo
			? undefined
			: `/img/partners/${encodeURIComponent(company.name)}.png?width=200&height=100`,
		hasUnlimitedMileage: random.chance(0.8),
		canCancel,
		isCancelledForFree: canCancel && random.chance(0.6),
		pickup,
		dropoff,
		price: priceOf(company, model, pickup, dropoff),
	};
}

/** Most addresses include the picture's size; some pictures are missing or broken. */
function imageOf({ name, shape }: Model, random: Seeded) {
	const address = `/img/cars/${shape}/${encodeURIComponent(name)}.png`;
	if (random.chance(0.85)) return `${address}?width=400&height=200`;
	// Reached by about 15% of cars, which get no picture, one without a size, one with height 0 or
	// the path of a lost one.
	return random.pick(['', address, `${address}?width=400&height=0`, '/img/cars/lost/1.png']);
}

const hour = 3_600_000;
/**
 * Returns text with two decimals; the price code turns it back into a number where it goes on
 * calculating.
 */
const cents = (amount: number) => (Math.round(amount * 100) / 100).toFixed(2);

/** Whole days and remaining hours; from four hours on, those count as a day. */
function lengthOf(pickup: Desk, dropoff: Desk) {
	// Both local times are read as UTC, so a change of time zone between the desks doesn't count.
	const moment = ({ date, time }: Desk) => Date.parse(`${date}T${time}Z`);
	// Started hours count in full, and a rental lasts at least one. From 10:00 to 12:30 the next
	// day is 26.5 hours, hence 27: one day and 3 extra hours. With 28 hours it would be two days.
	const hours = Math.max(1, Math.ceil((moment(dropoff) - moment(pickup)) / hour));
	const days = Math.floor(hours / 24);
	const extraHours = hours % 24;
	return days === 0 || extraHours > 3 ? { days: days + 1, extraHours: 0 } : { days, extraHours };
}

/** The price in the format of the contract. */
function priceOf(company: Company, model: Model, pickup: Desk, dropoff: Desk) {
	const { days, extraHours } = lengthOf(pickup, dropoff);
	const season = drifting(pickup.date ?? '', 0.8, 1.35, 'cars', pickup.city);
	// Returning the car in another city raises the daily price by 70%.
	const wayBack = pickup.city === dropoff.city ? 1 : 1.7;
	// Rounded before it is multiplied, so that the total agrees with the rate shown. At 40.00 a
	// day, one day and 3 hours cost 40 + 3 × 10 = 70; 8.05 in taxes and 5.60 airport surcharge
	// make 83.65.
	const daily = Number(cents(model.daily * company.price * season * wayBack));
	const hourly = Number(cents(daily / 4));
	const rental = daily * days + hourly * extraHours;
	const taxes = Number(cents(rental * 0.115));
	const surcharge = company.isInTown ? 0 : Number(cents(rental * 0.08));
	const total = rental + taxes + surcharge;
	const payNow = total * company.payNow;
	// Seven days at 40.00 from a vague company appear as 1 day at a rate of 280.00; the total is
	// unaffected.
	const isOnePeriod = company.isVague && days >= 7;
	// `pay_later` is taken from the rounded `pay_now`, so the two add up to the total: a share of
	// 0.2 of 83.65 is 16.73 now and 66.92 later.
	return {
		cc_required: !company.needsNoCard,
		total: cents(total),
		pay_now: cents(payNow),
		pay_later: cents(total - Number(cents(payNow))),
		days: isOnePeriod ? 1 : days,
		rate: cents(isOnePeriod ? daily * days : daily),
		...(extraHours > 0 && { extra_hours: extraHours, extra_hours_rate: cents(hourly) }),
		fees: cents(taxes + surcharge),
		...(!company.isVague && {
			fees_breakdown: [
				{ title: 'Taxes', total: cents(taxes) },
				...(surcharge > 0 ? [{ title: 'Airport surcharge', total: cents(surcharge) }] : []),
			],
		}),
	};
}
