import type { ApiResponse } from '@/core/backend/ApiResponse';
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
	lat?: number | null;
	lng?: number | null;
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
}: Pick<CarSearchReply, 'results' | 'vehicle_types'>): FoundCars => ({
	cars: results.flatMap((offer) => readOffer(offer ?? {}) ?? []),
	vehicleTypes: readTypes(vehicle_types),
});

function readOffer({
	contract_token,
	cc_required,
	prepaid,
	types,
	company,
	car,
	price,
	pickup,
	dropoff,
}: SentOffer): CarOffer | undefined {
	const total = String(price?.total ?? '');
	if (
		!contract_token ||
		typeof cc_required !== 'boolean' ||
		typeof company?.name !== 'string' ||
		typeof car?.name !== 'string' ||
		Number.isNaN(Number.parseFloat(total)) ||
		!isKnown(pickup) ||
		!isKnown(dropoff)
	) {
		return undefined;
	}
	return {
		contract_token,
		prepaid: prepaid === true,
		types: types ?? [],
		company: { name: company.name, logo: company.logo ?? undefined },
		car: {
			name: car.name,
			image: car.image ?? undefined,
			passengers: car.passengers ?? 0,
			bags: car.bags ?? 0,
			transmission: car.transmission ?? '',
			unlimited_mileage: car.unlimited_mileage === true,
			allow_cancellation: car.allow_cancellation === true,
			free_cancellation: car.free_cancellation === true,
		},
		price: { total },
		pickup,
		dropoff,
	};
}

const isKnown = (location?: OfferedLocation | null): location is OfferedLocation =>
	Boolean(location?.airport || location?.address);

const readTypes = (types?: readonly (SentType | null)[] | null): VehicleType[] =>
	(types ?? []).flatMap((type) =>
		type?.id
			? { id: type.id, label: type.label ?? type.id, subtypes: readTypes(type.subtypes) }
			: [],
	);
