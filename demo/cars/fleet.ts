export type Shape = 'hatchback' | 'sedan' | 'suv' | 'van' | 'pickup';

export interface Model {
	name: string;
	/** Ids of `vehicleTypes`. */
	types: readonly string[];
	shape: Shape;
	passengers: number;
	bags: number;
	transmission: string;
	/** US dollars for an average day. */
	daily: number;
}

const model = (
	name: string,
	types: string,
	shape: Shape,
	[passengers, bags, daily]: [number, number, number],
	transmission = 'Automatic',
): Model => ({ name, types: types.split(' '), shape, passengers, bags, transmission, daily });

export const models: readonly Model[] = [
	model('Fiat 500', 'car economy', 'hatchback', [4, 1, 31], 'Manual'),
	model('Toyota Yaris', 'car economy', 'hatchback', [5, 1, 34]),
	model('Volkswagen Golf', 'car compact', 'hatchback', [5, 2, 37], 'Manual'),
	model('Honda Civic', 'car compact', 'sedan', [5, 2, 39]),
	model('Toyota Camry', 'car midsize', 'sedan', [5, 3, 46]),
	model('Chevrolet Malibu', 'car fullsize', 'sedan', [5, 4, 51]),
	model('BMW 5 Series', 'car premium', 'sedan', [5, 3, 98]),
	model('Tesla Model 3', 'car premium electric', 'sedan', [5, 3, 84], 'Single speed'),
	model('Hyundai Kona Electric', 'suv suv-small electric', 'suv', [5, 2, 62], 'Single speed'),
	model('Nissan Rogue', 'suv suv-small', 'suv', [5, 3, 57]),
	model('Ford Explorer', 'suv suv-large', 'suv', [7, 4, 79]),
	model('Chevrolet Suburban', 'suv suv-large', 'suv', [8, 6, 118]),
	model('Chrysler Pacifica', 'van', 'van', [7, 5, 88]),
	model('Ford Transit Passenger Wagon', 'van', 'van', [12, 8, 142]),
	model('Ford F-150 SuperCrew', 'pickup', 'pickup', [5, 3, 92]),
];

const type = (id: string, label: string) => ({ id, label });

/** Two levels; some types have no subtypes. */
export const vehicleTypes = [
	{
		...type('car', 'Cars'),
		subtypes: [
			type('economy', 'Economy'),
			type('compact', 'Compact'),
			type('midsize', 'Mid-size'),
			type('fullsize', 'Full-size'),
			type('premium', 'Premium'),
		],
	},
	{
		...type('suv', 'SUVs'),
		subtypes: [type('suv-small', 'Small SUV'), type('suv-large', 'Large SUV')],
	},
	type('van', 'Vans'),
	type('pickup', 'Pickup trucks'),
	type('electric', 'Electric'),
];

export interface Company {
	name: string;
	/** Factor on the average price. */
	price: number;
	/** The share paid when booking; the rest is paid at the counter. */
	payNow: number;
	/** Books without a payment card. */
	needsNoCard?: boolean;
	/** Its desks are in town instead of at the airport. */
	isInTown?: boolean;
	/** Names only the airport of its desks, no address. */
	hasNoAddresses?: boolean;
	/** The positions of its desks are unknown. */
	hasNoPositions?: boolean;
	hasNoLogo?: boolean;
	/** Counts a week as one day, and doesn't explain its fees. */
	isVague?: boolean;
	/** Its offers are sold out as soon as they are shown. */
	isSoldOut?: boolean;
}

/** All names are invented. */
export const companies: readonly Company[] = [
	{ name: 'Kestrel', price: 1, payNow: 1 },
	{ name: 'Wayfare Rentals', price: 0.86, payNow: 0, isInTown: true },
	{ name: 'Plumtree Cars', price: 0.94, payNow: 0, needsNoCard: true, isVague: true },
	{ name: 'Roadstead', price: 1.12, payNow: 1, hasNoAddresses: true },
	{ name: 'Two Harbors', price: 0.9, payNow: 0.2, hasNoAddresses: true },
	{ name: 'Bluebell', price: 0.98, payNow: 1, isInTown: true, hasNoLogo: true },
	{ name: 'Meridian Drive', price: 1.25, payNow: 0, needsNoCard: true, hasNoPositions: true },
	{ name: 'Lastlight', price: 1.05, payNow: 1, isSoldOut: true },
];
