import type { RoomInformation } from '@/hotels/details/model/RoomRate';
import { toCents } from '../data/currencies';
import { seeded } from '../data/seeded';
import { isBeforeDeadline, lastFreeDay, ratesOf, type Stay, taxes } from './hotelReply';
import type { Hotel } from './hotels';

interface RoomType {
	title: string;
	/** Number of guests. */
	sleeps: number;
	/** Price relative to the hotel's cheapest room. */
	factor: number;
	beds: { bed_count: number; bed_type?: string }[];
}

const roomTypes: RoomType[] = [
	{
		title: 'Standard Room',
		sleeps: 2,
		factor: 1,
		beds: [{ bed_count: 1, bed_type: 'queen' }],
	},
	{
		title: 'Twin Room',
		sleeps: 2,
		factor: 1.08,
		beds: [{ bed_count: 2, bed_type: 'single' }],
	},
	{
		title: 'Deluxe Room with a View of the City',
		sleeps: 3,
		factor: 1.27,
		beds: [{ bed_count: 1, bed_type: 'king' }],
	},
	{
		title: 'Family Room',
		sleeps: 5,
		factor: 1.44,
		beds: [
			{ bed_count: 1, bed_type: 'queen' },
			{ bed_count: 2, bed_type: 'bunk' },
		],
	},
	{ title: 'Corner Suite', sleeps: 1, factor: 1.9, beds: [{ bed_count: 1 }] },
];

/** A room under one set of conditions. */
export interface Offer {
	hotel: Hotel;
	stay: Stay;
	room: RoomType;
	isOwn: boolean;
	/** Until the deadline; `refundOf` tells what applies now. */
	cancellation: 'free' | 'partly' | 'none';
	/** US dollars per night and room. */
	night: number;
	/** The partner's price, set when the offer is our own. */
	benchmark?: number;
}

/** A room that is too small for its guests gets folding beds. */
function roomFor({ guests, rooms }: Stay, room: RoomType): RoomType {
	const sleeps = Math.max(room.sleeps, Math.ceil(guests / rooms));
	const extra = { bed_count: sleeps - room.sleeps, bed_type: 'folding' };
	return extra.bed_count > 0 ? { ...room, sleeps, beds: [...room.beds, extra] } : room;
}

/** All offers of a hotel; the cheapest has the price shown in the list of hotels. */
export function offersOf(hotel: Hotel, stay: Stay): Offer[] {
	const { ridevadir_low_rate: partner, tarvolin_new_rate: own } = ratesOf(hotel, stay) ?? {};
	const random = seeded('rooms', hotel.id);
	return roomTypes.slice(0, random.whole(1, roomTypes.length)).flatMap((room, place): Offer[] => {
		const offer = { hotel, stay, room: roomFor(stay, room) };
		const price = (night: number, factor = 1) => toCents(night * room.factor * factor);
		const refund = random.pick(['free', 'partly'] as const);
		return [
			...(own && place < 2
				? [
						{
							...offer,
							isOwn: true,
							cancellation: random.pick(['free', 'none'] as const),
							night: price(own),
							benchmark: partner ? price(partner) : undefined,
						},
					]
				: []),
			...(partner
				? [
						{ ...offer, isOwn: false, cancellation: 'none' as const, night: price(partner) },
						{ ...offer, isOwn: false, cancellation: refund, night: price(partner, 1.15) },
					]
				: []),
		];
	});
}

/** US dollars for the whole stay, named as in the backend's replies. */
export function chargesOf({ hotel, night, stay }: Offer) {
	const count = stay.nights * stay.rooms;
	const subtotal = toCents(night * count);
	const random = seeded('fee', hotel.id);
	return {
		display_currency: 'USD',
		display_price: night,
		display_sub_total: subtotal,
		display_taxes: toCents(subtotal * taxes),
		display_total: toCents(subtotal * (1 + taxes)),
		display_property_fee: random.chance(0.25) ? random.whole(5, 25) * count : null,
		night_price_data: Object.fromEntries(
			Array.from({ length: stay.nights }, (_, index) => [`night_${index}`, night]),
		),
	};
}

/** A room that can be cancelled free of charge isn't refundable after its deadline. */
export const refundOf = ({ cancellation, hotel, stay }: Offer) =>
	cancellation === 'free' && !isBeforeDeadline(hotel, stay) ? 'none' : cancellation;

const cancellationRules = {
	free: (stay: Stay) => `You can cancel free of charge until 18:00 on <b>${lastFreeDay(stay)}</b>.`,
	partly: () => 'When you cancel, the hotel keeps the price of the first night.',
	none: () => 'This rate is <b>non-refundable</b>: it can be neither changed nor cancelled.',
};

/** The rules of a booking, with the markup and entities found in real ones. */
export const rulesOf = (offer: Offer): RoomInformation[] => [
	{ title: 'Cancellation Policy', paragraph: cancellationRules[refundOf(offer)](offer.stay) },
	{
		title: 'Children &amp; Extra Beds',
		paragraph: 'Children &lt;12 stay free in the beds that are there. <i>Cots</i> are free, too.',
	},
	{
		title: 'Age Restriction',
		paragraph: '&lt;b&gt;Guests must be 18&lt;/b&gt; or older to check in without an adult.',
	},
	{
		title: 'Resort Fee',
		paragraph: 'Some hotels ask for a fee at the desk. It isn&rsquo;t part of the price here.',
	},
	{ title: 'Pets', paragraph: 'Ask the hotel before you bring one.' },
];

/** Free extras. Like the real backend, sends an empty record as `[]`. */
export function extrasOf({ hotel, room }: Offer) {
	const random = seeded('extras', hotel.id, room.title);
	const extras = {
		...(random.chance(0.4) && { free_breakfast: 'Free breakfast' }),
		...(random.chance(0.6) && { free_wifi: 'Free Wi-Fi' }),
	};
	return Object.keys(extras).length > 0 ? extras : [];
}

/** Only rooms that we sell ourselves earn credits. */
export const creditsOf = (offer: Offer) =>
	offer.isOwn ? toCents(chargesOf(offer).display_sub_total * 0.05) : undefined;
