/*
 * Runs price lists through `processFlightsDataResponse` with a shown price of 200 dollars and
 * condenses each choice into a short text: the page that opens, a list of pages, the checkout or
 * the fallback link. The last tests look at what this text leaves out or at the fallback itself.
 */
import {
	type BookLink,
	type FlightsViewResponse,
	type PriceEntry,
	processFlightsDataResponse,
} from './whereToBook';

/**
 * A name's position is its key in `partnerMap`. A name that isn't listed gets -1, which the map
 * lacks, and so counts as unknown.
 */
const names = ['Paper Plane', 'Blue Compass', 'SkyScanner', 'Tarvolin', 'Plain'];
/**
 * With and without a leading slash, both must end up with one slash after the server.
 */
const logos = ['/logos/0', 'logos/1', 'logos/2', 'logos/3', null];
const partnerMap = Object.fromEntries(
	names.map((name, index) => [index, { name, logo: logos[index] }]),
);
/**
 * At this rate 190 euros are about 211 dollars, over 5 more than the 200 shown, although the bare
 * number is lower.
 */
const euro = { currency_code: 'EUR', rate: 0.9 };

/**
 * `more` is spread last, so a case can replace the link or remove the partner.
 */
const offer = (name: string, price: number, more: Partial<PriceEntry['itinerary']> = {}) => ({
	partnerIndex: names.indexOf(name),
	itinerary: { price, partner: name, link: `to ${name}`, ...more },
});
const sellers = (...links: string[]): BookLink[] =>
	links.map((link) => ({ partner: link, price: 200, link, agent: { image: `${link}.png` } }));

function choose(bestPriceList: PriceEntry[], link: Partial<FlightsViewResponse['link']> = {}) {
	const reply = { bestPriceList, partnerMap, link: { type: 'catch', url: 'a', ...link } };
	const choice = processFlightsDataResponse(reply, 200, 'cdn');
	switch (choice.place) {
		case 'partner':
			return `opens ${choice.option.bookUrl}`;
		case 'partners':
			return `${choice.options.map(({ bookUrl }) => bookUrl)}${choice.shouldShowPriceDiscrepancyNotice ? ', dearer' : ''}`;
		case 'elsewhere':
			return `${choice.links.type}: ${choice.links.url.join(' or ')}`;
		default:
			// Only the app's own checkout gets here.
			return choice.place;
	}
}

// The tolerance is inclusive: 205 - 200 = 5 still opens the partner, 205.01 doesn't. Only the
// first entry's price is compared, so 900 in second place adds no "dearer".
test.each<[string, PriceEntry[], string]>([
	['one partner at 5 dollars more', [offer('Paper Plane', 205)], 'opens to Paper Plane'],
	['one at a cent more than that', [offer('Paper Plane', 205.01)], 'to Paper Plane, dearer'],
	['a price in euros', [offer('Paper Plane', 190, { currency: euro })], 'to Paper Plane, dearer'],
	[
		'two partners',
		[offer('Paper Plane', 199), offer('Blue Compass', 900)],
		'to Paper Plane,to Blue Compass',
	],
	['an unknown partner', [offer('Nobody', 200), offer('Paper Plane', 200)], 'to Paper Plane'],
	['only an unknown partner', [offer('Nobody', 200)], 'catch: a'],
	['no offer', [], 'catch: a'],
	[
		'the own checkout at any price and position',
		[offer('Paper Plane', 100), offer('Blue Compass', 100), offer('Tarvolin', 900)],
		'checkout',
	],
	[
		"the own checkout as a partner's first seller",
		[offer('Paper Plane', 200, { book_links: [...sellers('TARVOLIN Air', 'b')] })],
		'checkout',
	],
	[
		'a comparison that found one seller',
		[offer('Paper Plane', 200), offer('SkyScanner', 200, { book_links: sellers('a') })],
		'opens to Paper Plane',
	],
	[
		'a comparison that found three',
		[offer('SkyScanner', 200, { book_links: sellers('a', 'b', 'c') })],
		'a,b,c',
	],
	['a comparison that found none', [offer('SkyScanner', 200)], 'catch: a'],
	[
		'partners without sellers, a logo or a page',
		[
			offer('Paper Plane', 200, { book_links: null }),
			offer('Plain', 200),
			offer('Blue Compass', 200, { link: '' }),
		],
		'to Paper Plane,to Plain',
	],
])('%s', (_, entries, outcome) => {
	expect(choose(entries)).toBe(outcome);
});

test('an offer has its own currency, seller and logo', () => {
	const links = [{ ...sellers('a')[0], price: 180, currency: euro, link: 'a' }];
	const reply = {
		bestPriceList: [
			offer('SkyScanner', 200, { book_links: [...links, ...sellers('b')] }),
			offer('Paper Plane', 210, { partner: undefined }),
			offer('Blue Compass', 220),
		],
		partnerMap,
		link: { type: 'catch', url: [] },
	};
	const dollar = { currency_code: 'USD', rate: 1 };
	// Arrays must match in length here, so exactly these four options may come out, in the order
	// of the price list.
	expect(processFlightsDataResponse(reply, 200, 'cdn')).toMatchObject({
		options: [
			{ name: 'SkyScanner', partnerName: 'a', price: 180, currency: euro, logoUrl: 'a.png' },
			{ partnerName: 'b', currency: dollar },
			{ name: 'Paper Plane', partnerName: '', currency: dollar, logoUrl: 'cdn/logos/0' },
			{ partnerName: 'Blue Compass', logoUrl: 'cdn/logos/1' },
		],
	});
});

test('a single URL for instructions becomes a list', () => {
	// Here "checkout" is the link's type, not the app's own checkout. A nested list would read
	// "b,c" instead.
	expect(choose([], { type: 'checkout', url: ['b', 'c'] })).toBe('checkout: b or c');
});
