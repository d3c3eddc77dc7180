import type { ApiResponse } from '@/core/backend/ApiResponse';
import { fieldsOf, listOf, numberOf, textOf, textsOf } from '@/core/backend/sentValues';
import type { RentalLocation } from './RentalLocation';

/** One car of one rental company, as a search offers it. */
export interface CarOffer {
	/** Names the offer; its booking begins with it. */
	contract_token: string;
	/** Paid when it is booked, not at the counter. */
	prepaid: boolean;
	/** Ids of the vehicle types that the car belongs to. */
	types: readonly string[];
	/** `logo` is an address, as `image` of the car. */
	company: { name: string; logo?: string };
	car: OfferedCar;
	/** US dollars for the whole rental, as a decimal number. */
	price: { total: string };
	pickup: OfferedLocation;
	dropoff: OfferedLocation;
}

export interface OfferedCar {
	/** Of the model. */
	name: string;
	image?: string;
	/** 0: unknown, as `bags`. */
	passengers: number;
	bags: number;
	/** "Manual", "Automatic", or what else the company writes. */
	transmission: string;
	unlimited_mileage: boolean;
	/** Under conditions. */
	allow_cancellation: boolean;
	free_cancellation: boolean;
}

export interface OfferedLocation extends RentalLocation {
	/** Degrees; a place at 0 is one that nobody has looked up. */
	lat?: number;
	lng?: number;
}

/** A kind of car. The types of offers name it by its id. */
export interface VehicleType {
	id: string;
	label: string;
	/** Narrower ones, any number of levels down. */
	subtypes: readonly VehicleType[];
}

/** What one search has found. */
export interface FoundCars {
	cars: readonly CarOffer[];
	vehicleTypes: readonly VehicleType[];
}

type Sent<Record> = { readonly [Name in keyof Record]?: Record[Name] | null };

type SentOffer = Sent<Omit<CarOffer, 'company' | 'car' | 'price'>> & {
	/** Whether the booking needs a payment card. */
	cc_required?: boolean | null;
	company?: Sent<CarOffer['company']> | null;
	car?: Sent<OfferedCar> | null;
	price?: { total?: string | number | null } | null;
};

type SentType = Sent<Omit<VehicleType, 'subtypes'>> & { subtypes?: readonly SentType[] | null };

export interface CarSearchReply extends ApiResponse {
	results: readonly (SentOffer | null)[];
	vehicle_types?: readonly (SentType | null)[] | null;
}

/** The offers that say all that the screens need; the others are left out. */
export const readFoundCars = ({
	results,
	vehicle_types,
}: {
	results: unknown;
	vehicle_types?: unknown;
}): FoundCars => ({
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
		typeof offer.cc_required !== 'boolean' ||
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
		prepaid: offer.prepaid === true,
		types: textsOf(offer.types),
		company: { name: companyName, logo: textOf(company.logo) },
		car: {
			name: model,
			image: textOf(car.image),
			passengers: numberOf(car.passengers) ?? 0,
			bags: numberOf(car.bags) ?? 0,
			transmission: textOf(car.transmission) ?? '',
			unlimited_mileage: car.unlimited_mileage === true,
			allow_cancellation: car.allow_cancellation === true,
			free_cancellation: car.free_cancellation === true,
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
