import {
	fieldsOf,
	flagOf,
	isMissing,
	listOf,
	numberOf,
	textOf,
	textsOf,
} from '@/core/backend/sentValues';
import type { RentalLocation } from './RentalLocation';

/** A car of a rental company, as found by a search. */
export interface CarOffer {
	/** Identifies the offer when it is booked. */
	contract_token: string;
	/** Paid when booking instead of at the rental desk. */
	prepaid: boolean;
	/** The ids of the car's vehicle types. */
	types: readonly string[];
	/** `logo` is a URL, like `image` of the car. */
	company: { name: string; logo?: string };
	car: OfferedCar;
	/** US dollars for the whole rental, as a decimal number. */
	price: { total: string };
	pickup: OfferedLocation;
	dropoff: OfferedLocation;
}

export interface OfferedCar {
	/** The model's name. */
	name: string;
	image?: string;
	/** 0 if unknown, like `bags`. */
	passengers: number;
	bags: number;
	/** "Manual", "Automatic", or any other text. */
	transmission: string;
	unlimited_mileage: boolean;
	/** Cancellation is possible under conditions. */
	allow_cancellation: boolean;
	free_cancellation: boolean;
}

export interface OfferedLocation extends RentalLocation {
	/** Degrees. Coordinates of 0 mean that they are unknown. */
	lat?: number;
	lng?: number;
}

/** A type of car. Offers refer to it by its id. */
export interface VehicleType {
	id: string;
	label: string;
	/** More specific types, nested to any depth. */
	subtypes: readonly VehicleType[];
}

/** The result of a search. */
export interface FoundCars {
	cars: readonly CarOffer[];
	vehicleTypes: readonly VehicleType[];
}

export interface CarSearchReply {
	results?: unknown;
	vehicle_types?: unknown;
}

/** Reads the offers in a reply, without incomplete ones. */
export const readFoundCars = ({ results, vehicle_types }: CarSearchReply): FoundCars => ({
	cars: listOf(results).flatMap((offer) => readOffer(offer) ?? []),
	vehicleTypes: readTypes(vehicle_types),
});

function readOffer(sent: unknown): CarOffer | undefined {
	const offer = fieldsOf(sent);
	const [company, car] = [fieldsOf(offer.company), fieldsOf(offer.car)];
	const contract_token = textOf(offer.contract_token);
	const [companyName, model] = [textOf(company.name), textOf(car.name)];
	const total = textOf(fieldsOf(offer.price).total);
	const [pickup, dropoff] = [offer.pickup, offer.dropoff].map(readDesk);
	if (
		!contract_token ||
		isMissing(offer.cc_required) ||
		!companyName ||
		!model ||
		!total ||
		numberOf(total) === undefined ||
		!pickup ||
		!dropoff
	) {
		return undefined;
	}
	return {
		contract_token,
		prepaid: flagOf(offer.prepaid) ?? false,
		types: textsOf(offer.types),
		company: { name: companyName, logo: textOf(company.logo) },
		car: {
			name: model,
			image: textOf(car.image),
			passengers: numberOf(car.passengers) ?? 0,
			bags: numberOf(car.bags) ?? 0,
			transmission: textOf(car.transmission) ?? '',
			unlimited_mileage: flagOf(car.unlimited_mileage) ?? false,
			allow_cancellation: flagOf(car.allow_cancellation) ?? false,
			free_cancellation: flagOf(car.free_cancellation) ?? false,
		},
		price: { total },
		pickup,
		dropoff,
	};
}

function readDesk(sent: unknown): OfferedLocation | undefined {
	const desk = fieldsOf(sent);
	const [airport, address] = [textOf(desk.airport), textOf(desk.address)];
	if (!airport && !address) return undefined;
	return { airport, address, lat: numberOf(desk.lat), lng: numberOf(desk.lng) };
}

const readTypes = (sent: unknown): VehicleType[] =>
	listOf(sent).flatMap((type) => {
		const { label, subtypes, ...fields } = fieldsOf(type);
		const id = textOf(fields.id);
		return id ? { id, label: textOf(label) ?? id, subtypes: readTypes(subtypes) } : [];
	});
