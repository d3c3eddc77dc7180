import { text } from '../fields';
import type { Operation } from '../Operation';
import { type Booking, readBooking } from './booking';
import { firstLeg, isHiddenCity, lastFlownLeg } from './Journey';
import { localDate } from './localTime';
import { type Offer, searchReply } from './searchReply';

const terms = [
	{ message: 'Personal item', fare_class: ['basic-economy', 'economy', 'premium', 'business'] },
	{ message: 'Carry-on bag', fare_class: ['economy', 'premium', 'business'] },
	{ message: 'Seat choice', fare_class: ['economy', 'premium', 'business'] },
	{ message: 'Changes without a fee', fare_class: ['premium', 'business'] },
];

/** The search that led to the booking, with nothing but the booked trip in its reply. */
function bookedTrip({ there, back, price }: Booking) {
	const start = firstLeg(there.journey).from;
	const end = lastFlownLeg(there.journey).to;
	const inbound: Offer[] | undefined = back && [
		{ priced: back, prices: { round_trip_price: price } },
	];
	const outbound: Offer = {
		priced: there,
		prices: back ? { min_round_trip_price: price } : { one_way_price: price },
		...(inbound && { inbound }),
	};
	const ends = {
		from: { title: start.city, airports: [start] },
		to: { title: end.city, airports: [end] },
	};
	return searchReply(ends, [outbound], [], false);
}

function searchOf({ there, back, party }: Booking) {
	const start = firstLeg(there.journey);
	const comeBack = back && firstLeg(back.journey);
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

/** What the checkout in the app needs to know of a booking. */
export const checkoutDetails: Operation = async ({ fields }) => {
	const booking = await readBooking(text(fields.tiny));
	if (!booking) return { success: false, message: 'This booking is no longer available.' };
	const { there, party, price } = booking;
	const cost = price / 100;
	return {
		success: true,
		misc: {
			chargeData: {
				cost,
				quote: cost,
				currency: { currency_code: 'USD', rate: 1 },
				numAdults: party.adults,
				numChildren: party.children,
				numInfantsLap: party.infantsLap,
				numInfantsSeat: party.infantsSeat,
			},
			fareClass: party.fareClass,
			fee: null,
			credits: 10,
			savings: there.saving / 100,
			isHiddenCity: isHiddenCity(there.journey),
			hasNoPlaneChangeStop: false,
			airline: {
				name: 'TarvPartner1',
				refund: 1,
				baggage_policy: '/terms',
				support_email: 'support@example.com',
				support_number: '+1 555 0100',
				terms,
			},
			rewards: { enabled: true, message: '' },
			ffEnabled: true,
			ffCodesToShow: [firstLeg(there.journey).airline],
			ktnEnabled: true,
			searchRequest: searchOf(booking),
		},
		itinerary: {
			misc: {
				fares: [
					{ fare_class: 'economy', name: '', upsell_per_person: 0, fee: null },
					{ fare_class: 'premium', name: '', upsell_per_person: 85, fee: null },
				],
			},
		},
		extra: { actualToCity: lastFlownLeg(there.journey).to.city },
		cachedParams: false,
		response: bookedTrip(booking),
	};
};
