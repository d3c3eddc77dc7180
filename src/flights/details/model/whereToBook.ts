/** Who sells a trip, and for how much. */
export interface FlightsViewResponse {
	/** The best offer first. */
	bestPriceList: PriceEntry[];
	partnerMap: Record<number, Partner>;
	/** How to book where no partner sells the trip. */
	link: { type: string; url: string | string[] };
}

export interface PriceEntry {
	/** Key of its partner in `partnerMap`. */
	partnerIndex: number;
	itinerary: SellerOffer & {
		/** Of a price comparison, the offers of its sellers; of any other partner, the first counts. */
		book_links?: BookLink[];
	};
}

interface SellerOffer {
	price: number;
	/** US dollars when absent. */
	currency?: OfferCurrency;
	/** The seller's name. */
	partner?: string;
	link: string;
}

interface OfferCurrency {
	currency_code: string;
	/** Units of it for one US dollar. */
	rate: number;
}

export interface BookLink extends SellerOffer {
	agent?: { image?: string };
}

interface Partner {
	name: string;
	/** Path on the image server. */
	logo: string;
}

/** Where a booking that has begun goes on. */
export type WhereToBook =
	| { place: 'checkout' }
	| { place: 'partner'; option: PartnerLinkOption }
	| {
			place: 'partners';
			options: PartnerLinkOption[];
			/** The partners ask for clearly more than the app had shown. */
			shouldShowPriceDiscrepancyNotice: boolean;
	  }
	| { place: 'elsewhere'; links: AlternativeBookingLink };

/** One offer that can be booked on a partner's site. */
export interface PartnerLinkOption {
	name: string;
	/** Who sells it, where the partner only compares prices. */
	partnerName: string;
	/** In its own currency. */
	price: number;
	currency: OfferCurrency;
	logoUrl: string;
	bookUrl: string;
}

/** Where a trip that no partner sells can be found: the steps are worded by the type. */
export interface AlternativeBookingLink {
	/** "catch", "homepage", "checkout" or one that came later. */
	type: string;
	url: string[];
}

/** US dollars that a partner may ask above the app's price and still count as the same. */
const tolerance = 5;

/** Chooses from the partners' offers; `dollars` is the price that the app has shown. */
export function processFlightsDataResponse(
	{ bestPriceList, partnerMap, link }: FlightsViewResponse,
	dollars: number,
	imageServer: string,
): WhereToBook {
	const entries = bestPriceList.flatMap((entry) => offersOf(entry, partnerMap, imageServer) ?? []);
	if (entries.some(({ isOwn }) => isOwn)) return { place: 'checkout' };

	const options = entries.flatMap((entry) => entry.options);
	const [first] = options;
	const [best] = bestPriceList;
	if (!best || !first) {
		return { place: 'elsewhere', links: { type: link.type, url: [link.url].flat() } };
	}
	const isDearer = usDollars(best.itinerary) - dollars > tolerance;
	const hasOneSeller = entries.some(({ isComparison, options: { length } }) =>
		isComparison ? length === 1 : bestPriceList.length === 1,
	);
	return hasOneSeller && !isDearer
		? { place: 'partner', option: first }
		: { place: 'partners', options, shouldShowPriceDiscrepancyNotice: isDearer };
}

const usDollars = ({ price, currency }: PriceEntry['itinerary']) =>
	currency ? price / currency.rate : price;

interface PartnerOffers {
	options: PartnerLinkOption[];
	/** The app's own checkout sells the trip. */
	isOwn: boolean;
	/** The partner compares the prices of others. */
	isComparison: boolean;
}

/** What one entry of the price list offers; nothing when nobody knows its partner. */
function offersOf(
	{ partnerIndex, itinerary }: PriceEntry,
	partnerMap: FlightsViewResponse['partnerMap'],
	imageServer: string,
): PartnerOffers | undefined {
	const partner = partnerMap[partnerIndex];
	if (!partner) return undefined;
	const { name, logo } = partner;
	const { book_links = [] } = itinerary;

	if (name.toLowerCase() === 'skyscanner') {
		const options = book_links.map((offer) => option(name, offer, offer.agent?.image ?? ''));
		return { options, isOwn: false, isComparison: true };
	}
	const offer = option(name, book_links[0] ?? itinerary, fileOn(imageServer, logo));
	const isOwn = offer.partnerName.toLowerCase().startsWith('tarvolin');
	return { options: [offer], isOwn, isComparison: false };
}

const option = (name: string, offer: BookLink, logoUrl: string): PartnerLinkOption => ({
	name,
	partnerName: offer.partner ?? '',
	price: offer.price,
	currency: offer.currency ?? { currency_code: 'USD', rate: 1 },
	logoUrl,
	bookUrl: offer.link,
});

const fileOn = (server: string, path: string) =>
	path.startsWith('/') ? server + path : `${server}/${path}`;
