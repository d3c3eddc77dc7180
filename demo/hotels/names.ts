/*
 * Supplies the names that hotels take, along with the names of amenities. Each street is combined
 * with each brand, and the signs are sorted by a number seeded with their index, which shuffles
 * them the same way on each run. A sign carries a function and not a finished name, because some
 * brands include the city. There are 17 × 9 × 13 = 1989 signs.
 */
import { seeded } from '../data/seeded';

/** Some hotels belong to a chain, the others have a name of their own. */
const brands: { chain: string | null; named: (street: string, city: string) => string }[] = [
	{ chain: null, named: (street) => `Hotel ${street}` },
	{ chain: 'Lanternhouse', named: (street) => `Lanternhouse ${street}` },
	{ chain: null, named: (street) => `The ${street} House` },
	{ chain: 'Sunfold Inns', named: (street, city) => `Sunfold Inn ${city} ${street}` },
	{ chain: null, named: (street) => `${street} Guesthouse` },
	{ chain: 'Quay & Cedar', named: (street) => `Quay & Cedar ${street}` },
	{ chain: 'Northwick', named: (street, city) => `Northwick ${city} ${street}` },
	{ chain: null, named: (street) => `Pension ${street}` },
	{ chain: 'Oakmere Suites', named: (street) => `Oakmere Suites ${street}` },
	{ chain: null, named: (street) => `${street} Lodge` },
	{ chain: 'Bellavento', named: (street) => `Grand Bellavento ${street}` },
	{ chain: null, named: (street) => `Little Hotel on ${street}` },
	{ chain: 'Ternstay', named: (street, city) => `Ternstay ${city} ${street}` },
];

/**
 * Each entry adds 9 × 13 = 117 signs. One inserted in the middle shifts the index of the signs
 * after it, and with it their place in the shuffle, so existing hotels change names.
 */
const firstParts = [
	'Maple',
	'Harbor',
	'Mill',
	'Orchard',
	'Lighthouse',
	'Chestnut',
	'Market',
	'Museum',
	'Station',
	'Garden',
	'Canal',
	'Linden',
	'Opera',
	'Castle',
	'River',
	'Rose',
	'Cathedral',
];

/**
 * Each entry is combined with all 17 first parts, as in `Maple Street`.
 */
const secondParts = ['Street', 'Square', 'Park', 'Gate', 'Hill', 'Bridge', 'Lane', 'Court', 'Row'];

/** Enough unique names for the largest city, shuffled. */
export const signs = firstParts
	.flatMap((first) => secondParts.map((second) => `${first} ${second}`))
	.flatMap((street) => brands.map(({ chain, named }) => ({ street, chain, named })))
	.map((sign, index) => ({ ...sign, place: seeded('sign', index).next() }))
	.sort((a, b) => a.place - b.place);

/** By amenity code. The app has its own texts for the first 22. */
export const amenityNames = [
	'Airport shuttle',
	'Business center',
	'Conference rooms',
	'Breakfast',
	'Free internet',
	'Fitness center',
	'Free parking',
	'Handicap accessible',
	'Pets allowed',
	'Pool',
	'Room service',
	'Babysitting',
	'Spa',
	'Hot tub',
	'Beachfront',
	'Children’s activities',
	'Lakefront',
	'All-inclusive',
	'Laundry services',
	'Kitchen(ette)',
	'Safe',
	'Jacuzzi',
	'Rooftop bar',
];
