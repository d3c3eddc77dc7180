import type { CarOffer, FoundCars, VehicleType } from '../CarOffer';
import { idsWithin, isAnyOn, type Options, withParents } from './vehicleTypes';

export type CarSort = 'price' | 'carType';

/** The filters with options, in the order of the list. */
export const optionFilters = [
	'carType',
	'carCompany',
	'cancellation',
	'paymentType',
	'miles',
	'transmission',
] as const;

export type OptionFilter = (typeof optionFilters)[number];

/** Vehicle types are identified by id, companies by name. */
export type CarFilters = Readonly<Record<OptionFilter, Options> & { sort: CarSort }>;

/** The options that every search has. A selected cancellation is a wish, the others exclude cars. */
const fixedOptions = {
	cancellation: { available: false, free: false },
	paymentType: { payNow: true, payLater: true },
	miles: { unlimited: true, limited: true },
	transmission: { manual: true, automatic: true },
};

type Fixed = typeof fixedOptions;
export type FixedOption = { [Filter in keyof Fixed]: keyof Fixed[Filter] }[keyof Fixed];

export const initialFilters: CarFilters = {
	sort: 'price',
	carType: {},
	carCompany: {},
	...fixedOptions,
};

/** The value of every option while its filter hides nothing. */
export const isOnByDefault = (filter: OptionFilter) => filter !== 'cancellation';

/** The filters that a reset would change. Sorting isn't one of them. */
export const modifiedFilters = (filters: CarFilters) =>
	optionFilters.filter((filter) => Object.values(filters[filter]).includes(!isOnByDefault(filter)));

const allOn = (options: Options): Options =>
	Object.fromEntries(Object.keys(options).map((key) => [key, true]));

/** Shows all cars again, in the default order. */
export const resetFilters = ({ carType, carCompany }: CarFilters): CarFilters => ({
	...initialFilters,
	carType: allOn(carType),
	carCompany: allOn(carCompany),
});

/** Updates the options for a new search and keeps the choices for those that still exist. */
export function offerOptions(
	{ carType, carCompany, ...others }: CarFilters,
	{ cars, vehicleTypes }: FoundCars,
): CarFilters {
	const keep = (keys: string[], held: Options): Options =>
		Object.fromEntries(keys.map((key) => [key, held[key] ?? true]));
	return {
		...others,
		carType: withParents(vehicleTypes, keep(vehicleTypes.flatMap(idsWithin), carType)),
		carCompany: keep(
			cars.map(({ company }) => company.name),
			carCompany,
		),
	};
}

/** The filters that have a choice. */
export const offeredFilters = (filters: CarFilters): (keyof CarFilters)[] => [
	'sort',
	...optionFilters.filter((filter) => Object.keys(filters[filter]).length > 1),
];

/** The order of vehicle types and companies. Keep it during a selection: rows must not move. */
export interface OptionOrder {
	carType: readonly VehicleType[];
	carCompany: readonly string[];
}

/** On Android, each `localeCompare` would prepare the order of letters anew. */
const alphabet = new Intl.Collator();

/** Selected options first, then alphabetically. */
export function inOrder(
	{ carType, carCompany }: CarFilters,
	vehicleTypes: readonly VehicleType[],
): OptionOrder {
	const sorted = (types: readonly VehicleType[]): VehicleType[] =>
		types
			.map((type) => ({ ...type, subtypes: sorted(type.subtypes) }))
			.sort(
				(one, other) =>
					rank(isAnyOn(one, carType)) - rank(isAnyOn(other, carType)) ||
					alphabet.compare(one.label, other.label),
			);
	return {
		carType: sorted(vehicleTypes),
		carCompany: Object.keys(carCompany).sort(
			(one, other) => rank(carCompany[one]) - rank(carCompany[other]) || (one < other ? -1 : 1),
		),
	};
}

const rank = (isOn = true) => (isOn ? 0 : 1);

const passes: Record<OptionFilter, (offer: CarOffer, options: Options) => boolean | undefined> = {
	carType: ({ types }, options) => types.some((id) => options[id]),
	carCompany: ({ company }, options) => options[company.name],
	cancellation: ({ car }, { available, free }) =>
		car.free_cancellation || (available && !free && car.allow_cancellation),
	paymentType: ({ prepaid }, { payNow, payLater }) => (prepaid ? payNow : payLater),
	miles: ({ car }, { unlimited, limited }) => (car.unlimited_mileage ? unlimited : limited),
	transmission({ car }, { manual, automatic }) {
		if (car.transmission === 'Manual') return manual;
		return car.transmission === 'Automatic' ? automatic : true;
	},
};

const comparisons: Record<CarSort, (one: CarOffer, other: CarOffer) => number> = {
	price: (one, other) => Number.parseFloat(one.price.total) - Number.parseFloat(other.price.total),
	carType: (one, other) => alphabet.compare(one.car.name, other.car.name),
};

/** The cars that pass the filters, sorted. */
export function filterCars(cars: readonly CarOffer[], filters: CarFilters): CarOffer[] {
	const inForce = modifiedFilters(filters);
	return cars
		.filter((offer) => inForce.every((filter) => passes[filter](offer, filters[filter])))
		.sort(comparisons[filters.sort]);
}
