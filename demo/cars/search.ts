/*
 * Answers a search for rental cars: turns the two stops from the request into plain text, asks for
 * rentals between them and reshapes each into the offer that the app reads. The reply mixes
 * damaged offers with the good ones, so whoever reads it must cope with both.
 */
import { record, text } from '../fields';
import type { Operation } from '../Operation';
import { vehicleTypes } from './fleet';
import { type Desk, type Rental, rentalsFor, type Stop } from './rentals';

const stopOf = (field: Parameters<typeof record>[0]): Stop => {
	const { location, date, time } = record(field);
	return { location: text(location), date: text(date), time: text(time) };
};

export const searchCars: Operation = async ({ fields, context }) => {
	const rentals = await rentalsFor(stopOf(fields.pickup), stopOf(fields.dropoff));
	// An empty list is truthy and passes: it gives a successful reply with no results, not this
	// message.
	if (!rentals) return { success: false, message: 'Nobody rents out cars there.' };
	const { origin } = new URL(context.req.url);
	const offers = rentals.map((rental) => offerOf(rental, origin));
	// Undefined when there are no offers. With 5 rentals the reply has 8 results: null, two
	// damaged copies of the first, then all 5.
	const [first] = offers;
	return {
		success: true,
		// Like a backend with many partners: some offers lack members that the app needs.
		results: first
			? [null, { ...first, cc_required: null }, { ...first, company: {} }, ...offers]
			: [],
		vehicle_types: vehicleTypes,
	};
};

/**
 * Image and logo are paths, so the origin goes in front; a missing one becomes null instead of the
 * bare origin. An offer counts as prepaid as soon as its company takes any amount in advance.
 */
function offerOf(rental: Rental, origin: string) {
	const { token, company, model, image, logo, price, pickup, dropoff } = rental;
	return {
		contract_token: token,
		cc_required: price.cc_required,
		prepaid: company.payNow > 0,
		types: model.types,
		company: { name: company.name, logo: logo ? origin + logo : null },
		car: {
			name: model.name,
			image: image ? origin + image : null,
			passengers: model.passengers,
			bags: model.bags,
			transmission: model.transmission,
			unlimited_mileage: rental.hasUnlimitedMileage,
			allow_cancellation: rental.canCancel,
			free_cancellation: rental.isCancelledForFree,
		},
		price: { total: price.total },
		pickup: placeOf(pickup),
		dropoff: placeOf(dropoff),
	};
}

const placeOf = ({ airport, address, lat, lng }: Desk) => ({ airport, address, lat, lng });
