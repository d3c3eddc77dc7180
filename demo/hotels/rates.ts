/*
 * Builds the rates on a hotel's page and finds one again when the user picks it. A rate's id holds
 * the hotel, the stay and a position, so no rate is stored between requests: `readRate` builds the
 * list of offers again and takes the one at that position. `hotelDetails` hands out the ids;
 * `sellRate` and `bookDetails` take them back. For this, `offersOf` has to return the same order
 * for the same hotel and stay.
 */
import { seeded } from '../data/seeded';
import { number, text } from '../fields';
import { addDays } from '../flights/localTime';
import type { Operation } from '../Operation';
import { hotelReply, lastFreeDay, type Stay, stayOf } from './hotelReply';
import { type Hotel, hotelById } from './hotels';
import { amenityNames } from './names';
import { chargesOf, creditsOf, extrasOf, type Offer, offersOf, refundOf, rulesOf } from './rooms';

/** Encoded in the rate's id, so that a rate found yesterday can still be booked today. */
interface Token {
	hotelId: number;
	stay: Stay;
	/** Index in the hotel's offers. */
	place: number;
}

/**
 * The alphabet of base64url has no `+`, `/` or `=`, so the id fits into a query as it is.
 */
const tokenOf = ({ hotel, stay }: Offer, place: number) => {
	const token: Token = { hotelId: hotel.id, stay, place };
	return Buffer.from(JSON.stringify(token)).toString('base64url');
};

/** The rate with the id `ppn_bundle`. */
export async function readRate(ppn_bundle: string): Promise<Offer | undefined> {
	// Text that isn't JSON throws and ends in the `catch`, as does a failing `hotelById`, because
	// it is awaited in here. An unknown hotel or a place beyond the end of the list gives
	// undefined without throwing.
	try {
		const token: Token = JSON.parse(Buffer.from(ppn_bundle, 'base64url').toString());
		const hotel = await hotelById(token.hotelId);
		return hotel && offersOf(hotel, token.stay)[token.place];
	} catch {
		return undefined;
	}
}

/** Some rooms have no photo, and some a broken one. */
function photosOf({ hotel, room }: Offer, origin: string) {
	// The length of the title picks the file: "Twin Room" gives `room-9.jpg`.
	const photo = `${origin}/img/hotels/${hotel.id}/room-${room.title.length}.jpg`;
	// Seeded with hotel and room but not with the conditions, so that all offers of one room agree
	// on their photo.
	const random = seeded('photo', hotel.id, room.title);
	if (random.chance(0.7)) return { photo_data: { photo_0: photo } };
	return random.pick([
		{ photo_data: [], thumbnail: photo },
		{ photo_data: { photo_0: `${origin}/img/hotels/${hotel.id}/lost/room.jpg` } },
		{},
	]);
}

/**
 * `place` has to be the index in the unfiltered list of `offersOf`, since it goes into the id that
 * `readRate` resolves.
 */
function rateOf(offer: Offer, place: number, origin: string) {
	const { room, isOwn, stay, benchmark } = offer;
	const cancellation = refundOf(offer);
	const ppn_bundle = tokenOf(offer, place);
	const path = `/api/hotel_contract.php?ppn_bundle=${ppn_bundle}`;
	// Numbers run on through titles and paragraphs: the first rule gives `title_1` and
	// `paragraph_2`, the second `title_3` and `paragraph_4`. `flatMap` removes one level of arrays
	// and leaves the pairs that `Object.fromEntries` needs.
	const rules = rulesOf(offer).flatMap(({ title, paragraph }, index) => [
		[`title_${2 * index + 1}`, title],
		[`paragraph_${2 * index + 2}`, paragraph],
	]);
	return {
		ppn_bundle,
		title: room.title,
		description: descriptionOf(offer),
		...photosOf(offer, origin),
		price_details: {
			...chargesOf(offer),
			promo: isOwn ? { title: 'Members save: <b>breakfast &amp; late check-out</b>' } : null,
		},
		benchmark_price: benchmark,
		// The real backend sends relative and absolute addresses.
		contract_page_url: place % 3 === 2 ? `${origin}${path}` : path,
		details_summary: {
			is_cancellable: cancellation !== 'none',
			free_cancellation: cancellation === 'free',
			cancellableUntil: cancellation === 'free' ? `${lastFreeDay(stay)} 18:00:00` : '0',
		},
		rate_amenities: extrasOf(offer),
		bedding_data: Object.fromEntries(room.beds.map((bed, index) => [`bed_${index}`, bed])),
		credits: creditsOf(offer),
		// For partly refundable rates, only the checkout knows the rules.
		important_information: cancellation === 'partly' ? undefined : Object.fromEntries(rules),
	};
}

/**
 * `sleeps` already counts the folding beds that `offersOf` adds for a large party.
 */
const descriptionOf = ({ room }: Offer) =>
	`${room.title} for up to ${room.sleeps}, with a desk, a kettle and caf&eacute; tables by the window.`;

function inventoryOf(hotel: Hotel, stay: Stay, origin: string) {
	// Offers are numbered before they are filtered, so each id keeps its index in the full list.
	// The keys can therefore have gaps: without the third offer, they are `rate_0`, `rate_1`,
	// `rate_3`.
	const offers = offersOf(hotel, stay)
		.map((offer, place) => ({
			offer,
			entry: [`rate_${place}`, rateOf(offer, place, origin)] as const,
		}))
		// After the deadline, the partner's refundable rate is only its other one at a higher price.
		.filter(({ offer }) => offer.isOwn || refundOf(offer) === offer.cancellation);
	// Returning `[entry]` or `[]` filters and unwraps in one step. Both sellers share one
	// numbering, so a key occurs with one of them at most.
	const soldBy = (us: boolean) =>
		Object.fromEntries(offers.flatMap(({ offer, entry }) => (offer.isOwn === us ? [entry] : [])));
	return {
		tarvolin: { source: 'TARVOLIN', rate_data: soldBy(true) },
		partner: { source: 'PAPER PLANE', rate_data: soldBy(false) },
	};
}

const more =
	'The lift goes to every floor. Bicycles can be borrowed at the desk, and the people there gladly mark the good bakeries on your map. Guests who come by train find the house on the sunny side of the street.';

export const hotelDetails: Operation = async ({ fields, context }) => {
	const hotel = await hotelById(number(fields.hotel_id));
	if (!hotel) return { success: false, message: 'We do not know this hotel.' };
	const { url } = context.req;
	const stay = stayOf(fields);
	const reply = hotelReply(hotel, stay, url);
	// `description` has to follow the spread, as it replaces the shorter one from `hotelReply`.
	return {
		success: true,
		...reply,
		description: `${reply.description} ${more}`,
		amenity_map: Object.fromEntries(amenityNames.map((name, index) => [index + 1, name])),
		inventory_data: inventoryOf(hotel, stay, new URL(url).origin),
	};
};

/** Sells a rate: the app gets a token for its own checkout, a browser the partner's page. */
export const sellRate: Operation = async ({ fields, context }) => {
	const ppn_bundle = text(fields.ppn_bundle);
	const offer = await readRate(ppn_bundle);
	if (!offer) return { success: false, message: 'This room is no longer for sale.' };
	// Just the exact text `false` asks for the token; any other value leads to the partner's page,
	// whoever sells the offer.
	if (text(fields.redirect) === 'false') {
		// The random start tells two sales of the same rate apart. Neither hexadecimal digits nor
		// base64url contain a dot, so the id can be split off there.
		return { success: true, tiny: `${crypto.randomUUID().slice(0, 8)}.${ppn_bundle}` };
	}
	const { hotel, room, stay } = offer;
	const wanted = { hotel: hotel.name, room: room.title, arrival: stay.checkin };
	// Status 303 makes the browser fetch the partner's page with GET.
	return context.redirect(`/partner/Paper%20Plane?${new URLSearchParams(wanted)}`, 303);
};

/** Everything that the checkout needs to know about a rate. */
export const bookDetails: Operation = async ({ fields }) => {
	const ppn_bundle = text(fields.ppn_bundle);
	const offer = await readRate(ppn_bundle);
	if (!offer) return { success: false, message: 'This room is no longer for sale.' };
	const { room, stay, isOwn, benchmark } = offer;
	// Unlike `rateOf`, this sends the rules as a list, and for partly refundable rates as well.
	// `sleeps` counts the guests of one room, so two rooms for 3 have a limit of 6.
	return {
		success: true,
		ppn_bundle,
		type: isOwn ? 'deal' : 'regular',
		check_in: stay.checkin,
		check_out: addDays(stay.checkin, stay.nights),
		room_info: {
			title: room.title,
			description: `${descriptionOf(offer)} ${Array(4).fill(more).join(' ')}`,
			num_rooms: stay.rooms,
			num_nights: stay.nights,
			benchmark_price: benchmark,
			occupancy_limit: room.sleeps * stay.rooms,
			amenity_data: { tv: { name: 'Television' }, safe: 'Safe', view: { name: 'Window' } },
			price_details: chargesOf(offer),
		},
		hotel: { check_in_time: '15:00', check_out_time: '11:00' },
		taxes_and_fees_policy:
			'Taxes are what the city and the state ask for.#br#Fees cover the work of those who sell the room.',
		promo_level: isOwn ? 1 : null,
		credits: creditsOf(offer),
		important_information: rulesOf(offer),
	};
};
