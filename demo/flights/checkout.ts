/*
 * Assembles what the checkout page shows for a booking token. checkoutDetails reads the booking,
 * combines its charges with what the session remembers of an earlier attempt, and adds the
 * partner's terms, the original search and a search reply reduced to the booked trip. Whether the
 * outbound journey is a hidden-city one decides both the partner and the baggage terms. Amounts in
 * the booking are US cents, while the charges are in the currency of the country of departure,
 * hence the conversions by rate.
 */
import { text } from '../fields';
import type { Operation } from '../Operation';
import { type Booking, readBooking } from './booking';
import { chargesOf } from './charges';
import { priceFactor } from './fares';
import { firstLeg, isHiddenCity, lastFlownLeg } from './Journey';
import { localDate } from './localTime';
import { type Offer, searchReply } from './searchReply';

/**
 * The classes from economy upwards; basic economy is missing because most of the terms below
 * exclude it.
 */
const economy = ['economy', 'premium', 'business', 'first'];

/** On hidden-city tickets, no fare allows more than a backpack. */
const termsOf = ({ there }: Booking) => [
	{ message: 'Bring a personal item', fare_class: ['basic-economy', ...economy] },
	{
		message: 'Bring a full-sized carry-on bag',
		fare_class: isHiddenCity(there.journey) ? [] : economy,
	},
	{ message: 'Choose, change or upgrade seat', fare_class: economy },
	{ message: 'Change your flight (may cost extra)', fare_class: economy.slice(1) },
	{ message: 'Board first', fare_class: economy.slice(1) },
];

/** Hidden-city tickets are sold by another partner, which has no telephone support. */
export const partnerOf = ({ there }: Booking, origin: string) =>
	isHiddenCity(there.journey)
		? { name: 'TarvPartner1', refund: 2 }
		: {
				name: 'Paper Plane',
				refund: 1,
				baggage_policy: `${origin}/terms`,
				support_email: 'support@example.com',
				support_number: '+1 555 0100',
			};

/** The search that led to the booking; its reply contains only the booked trip. */
export function bookedTrip({ there, back, price, party }: Booking) {
	const start = firstLeg(there.journey).from;
	// The place where the traveller gets off, which on a hidden-city ticket comes before the last
	// airport of the ticket.
	const end = lastFlownLeg(there.journey).to;
	// The price covers both ways and the whole party. As this is the only return on offer, the
	// same amount is also the lowest round-trip price of the outbound flight.
	const inbound: Offer[] | undefined = back && [
		{ priced: back, prices: { round_trip_price: price } },
	];
	const outbound: Offer = {
		priced: there,
		prices: back ? { min_round_trip_price: price } : { one_way_price: price },
		...(inbound && { inbound }),
	};
	const search = {
		from: { title: start.city, airports: [start] },
		to: { title: end.city, airports: [end] },
		factor: priceFactor(party),
	};
	return searchReply(search, [outbound], [], false);
}

/**
 * Rebuilds the search from the flights themselves, since the token does not hold the dates or
 * places that were typed in.
 */
export function searchOf({ there, back, party }: Booking) {
	const start = firstLeg(there.journey);
	const comeBack = back && firstLeg(back.journey);
	// Dates are those at the airport of departure: a flight leaving New York at 23:00 keeps its
	// day, although it is already the next one in UTC.
	return {
		src: start.from.code,
		dst: lastFlownLeg(there.journey).to.code,
		when: localDate(start.takeOff, start.from.timeZone),
		whenBack: comeBack ? localDate(comeBack.takeOff, comeBack.from.timeZone) : null,
		counts: {
			adults: party.adults,
			children: party.children,
			infants_lap: party.infantsLap,
			infants_seat: party.infantsSeat,
		},
		fareClass: party.fareClass,
	};
}

/** Everything that the app's checkout needs to know about a booking. */
export const checkoutDetails: Operation = async ({ fields, session, context }) => {
	const tiny = text(fields.tiny);
	const booking = await readBooking(tiny);
	if (!booking) return { success: false, message: 'This booking is no longer available.' };
	const { there, price, party } = booking;
	// Missing on a first visit or without a session; then the price has not risen and there is no
	// form data to restore.
	const attempt = session?.attempts.get(tiny);
	// The fares are taken out because the app expects them under the itinerary, not among the
	// charges.
	const { fares, ...charges } = chargesOf(booking, attempt?.hasRisen);
	const { rate } = charges.chargeData.currency;
	const partner = partnerOf(booking, new URL(context.req.url).origin);
	// Credits are 3% of the price, rounded to hundredths after conversion: 20000 cents at a rate
	// of 0.5 give 300 / 100 = 3. Once the price has risen, economy disappears from the fares,
	// which leaves basic economy and premium to an economy party.
	return {
		success: true,
		misc: {
			...charges,
			fee: null,
			credits: Math.round(price * 0.03 * rate) / 100,
			savings: (Math.round(there.saving * priceFactor(party)) / 100) * rate,
			isHiddenCity: isHiddenCity(there.journey),
			hasNoPlaneChangeStop: false,
			airline: { ...partner, terms: termsOf(booking) },
			rewards: { enabled: true, message: '' },
			ffEnabled: true,
			ffCodesToShow: [firstLeg(there.journey).airline],
			ktnEnabled: true,
			searchRequest: searchOf(booking),
		},
		itinerary: {
			misc: {
				fares: attempt?.hasRisen
					? fares.filter(({ fare_class }) => fare_class !== 'economy')
					: fares,
			},
		},
		extra: { actualToCity: lastFlownLeg(there.journey).to.city },
		cachedParams: attempt?.cachedParams ?? false,
		response: bookedTrip(booking),
	};
};
