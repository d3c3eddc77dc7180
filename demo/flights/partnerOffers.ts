/*
 * Tells the app where a booking can be bought. The airline of the first leg selects one way to
 * book, and that way selects the list of offers and the link to return. `findSellers` looks up the
 * booking and handles failure and delay itself, before `partnerOffers` builds the answer.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { seeded } from '../data/seeded';
import { text } from '../fields';
import type { Operation } from '../Operation';
import { type Booking, readBooking } from './booking';
import { firstLeg, keyOf } from './Journey';

/**
 * The first airline decides who sells a trip, so that one search, such as New York to Los Angeles,
 * has every way to book. Other airlines use one of the first three.
 */
const waysToBook = {
	AA: 'own',
	DL: 'one partner',
	UA: 'several partners',
	B6: 'one dearer partner',
	AS: 'price comparison with one seller',
	WN: 'price comparison with three sellers',
	NK: 'catch',
	F9: 'homepage',
	AC: 'checkout',
	WS: 'failure',
	AM: 'slow',
} as const;

/**
 * The union follows from the values above, which works only because they are declared `as const`.
 * A new way becomes part of the type by itself.
 */
type WayToBook = (typeof waysToBook)[keyof typeof waysToBook];

function wayToBook({ there }: Booking): WayToBook {
	const { airline } = firstLeg(there.journey);
	const known = Object.entries(waysToBook).find(([code]) => code === airline)?.[1];
	// The draw is seeded with the airline alone, so its other flights lead to the same way.
	return (
		known ?? seeded('seller', airline).pick(['own', 'one partner', 'several partners'] as const)
	);
}

/**
 * The position in this list is the `partnerIndex` of an offer. A name used in an offer must be
 * spelled as it is here, or `indexOf` gives -1.
 */
const partners = ['Tarvolin', 'Paper Plane', 'Blue Compass', 'Wayfarer Desk', 'Skyscanner'];

const partnerMap = Object.fromEntries(
	partners.map((name, index) => [
		index,
		{ name, logo: `img/partners/${encodeURIComponent(name)}.png` },
	]),
);

const euro = { currency_code: 'EUR', rate: 0.92 };
const dollar = { currency_code: 'USD', rate: 1 };

/** The offers for a booking, the best first, in the format that the app expects. */
function partnerOffers(booking: Booking, origin: string) {
	// Cents are cut off, not rounded: 25,999 becomes 259 dollars.
	const dollars = Math.floor(booking.price / 100);
	const flights = keyOf(booking.there.journey);

	// The price in the link is in dollars, even when the offer itself is shown in euros.
	const page = (partner: string, price: number) =>
		`${origin}/partner/${encodeURIComponent(partner)}?${new URLSearchParams({ flights, price: `$${price}` })}`;
	// Takes dollars and converts only the displayed price. With `euro`, 321 dollars become 295.32
	// and show as 295. Without a currency, the field is left out of the itinerary entirely.
	const offer = (partner: string, price: number, currency?: typeof dollar) => ({
		partnerIndex: partners.indexOf(partner),
		itinerary: {
			price: Math.round(price * (currency?.rate ?? 1)),
			...(currency && { currency }),
			partner,
			link: page(partner, price),
		},
	});
	// The second `itinerary` replaces the whole first one, so the offer's own fields must be
	// spread into it again. Each further seller costs 7 dollars more: at 300, three sellers ask
	// 300, 307 and 314.
	const comparison = (sellers: string[]) => ({
		...offer('Skyscanner', dollars),
		itinerary: {
			...offer('Skyscanner', dollars).itinerary,
			book_links: sellers.map((partner, index) => ({
				partner,
				price: dollars + index * 7,
				currency: dollar,
				agent: { image: `${origin}/img/partners/${encodeURIComponent(partner)}.png` },
				link: page(partner, dollars + index * 7),
			})),
		},
	});

	// Ways without an entry, such as `catch` or `checkout`, end up with an empty list, and the app
	// has only the link to go by.
	const offers: Partial<Record<WayToBook, object[]>> = {
		own: [offer('Tarvolin', dollars), offer('Paper Plane', dollars + 4)],
		'one partner': [offer('Paper Plane', dollars + 2)],
		'several partners': [
			offer('Blue Compass', dollars, dollar),
			offer('Paper Plane', dollars + 9),
			offer('Wayfarer Desk', dollars + 21, euro),
		],
		'one dearer partner': [offer('Blue Compass', dollars + 6, dollar)],
		'price comparison with one seller': [comparison(['Paper Plane'])],
		'price comparison with three sellers': [
			comparison(['Paper Plane', 'Blue Compass', 'Wayfarer Desk']),
		],
		slow: [offer('Paper Plane', dollars)],
	};
	const way = wayToBook(booking);
	const search = (name: string) => `${origin}/partner/${encodeURIComponent(name)}`;
	// The link is sent along with offers too. Any way other than `catch` and `checkout` gets the
	// type `homepage`.
	return {
		success: true,
		bestPriceList: offers[way] ?? [],
		partnerMap,
		link:
			way === 'catch'
				? { type: way, url: [search('Flight search one'), search('Flight search two')] }
				: { type: way === 'checkout' ? way : 'homepage', url: search('The airline') },
	};
}

/**
 * Milliseconds.
 */
const slow = 8000;

export const findSellers: Operation = async ({ fields, context }) => {
	const booking = await readBooking(text(fields.tiny));
	if (!booking) return { success: false, message: 'Unknown booking' };
	const way = wayToBook(booking);
	// This must come before the offers are built, since `failure` has none and would otherwise
	// look like a successful answer with an empty list.
	if (way === 'failure') return new Response('No partner answered.', { status: 500 });
	if (way === 'slow') await wait(slow);
	return partnerOffers(booking, new URL(context.req.url).origin);
};
