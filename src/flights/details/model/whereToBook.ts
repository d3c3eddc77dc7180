/** The offers for a trip. */
export interface FlightsViewResponse {
	/** Best offer first. */
	bestPriceList: PriceEntry[];
	partnerMap: Record<number, Partner>;
	/** How to book if no partner sells the trip. */
	link: { type: string; url: string | string[] };
}

export interface PriceEntry {
	/** The partner's key in `partnerMap`. */
	partnerIndex: number;
	itinerary: SellerOffer & {
		/** The offers of a price comparison's sellers. For other partners only the first one counts. */
		book_links?: (BookLink | null)[] | null;
	};
}

interface SellerOffer {
	price: number;
	/** US dollars if absent. */
	currency?: OfferCurrency;
	/** The seller's name. */
	partner?: string;
	link: string;
}

interface OfferCurrency {
	currency_code: string;
	/** Units of the currency per US dollar. */
	rate: number;
}

export interface BookLink extends SellerOffer {
	agent?: { image?: string };
}

interface Partner {
	name: string;
	/** Path on the image server. */
	logo?: string | null;
}

/** Where a started booking continues. */
export type WhereToBook =
	| { place: 'checkout' }
	| { place: 'partner'; option: PartnerLinkOption }
	| {
			place: 'partners';
			options: PartnerLinkOption[];
			/** The partners' prices are clearly higher than the one that the app has shown. */
			shouldShowPriceDiscrepancyNotice: boolean;
	  }
	| { place: 'elsewhere'; links: AlternativeBookingLink };

/** An offer that can be booked on a partner's site. */
export interface PartnerLinkOption {
	name: string;
	/** The seller, if the partner only compares prices. */
	partnerName: string;
	/** In the offer's currency. */
	price: number;
	currency: OfferCurrency;
	logoUrl: string;
	bookUrl: string;
}

/** Instructions for booking a trip that no partner sells. The type decides their wording. */
export interface AlternativeBookingLink {
	/** "catch", "homepage", "checkout", or a newer one. */
	type: string;
	url: string[];
}

/** US dollars. Smaller differences from the app's price are ignored. */
const tolerance = 5;

/** Chooses from the partners' offers. `dollars` is the price that the app has shown. */
export function processFlightsDataResponse(
	{ bestPriceList, partnerMap, link }: FlightsViewResponse,
	dollars: number,
	imageServer: string,
): WhereToBook {
	const entries = bestPriceList.flatMap((entry) => offersOf(entry, partnerMap, imageServer) ?? []);
	if (entries.some(({ isOwn }) => isOwn)) return { place: 'checkout' };

	const options = entries.flatMap((entry) => entry.options).filter(({ bookUrl }) => bookUrl);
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
	/** The trip is sold by the app's own checkout. */
	isOwn: boolean;
	/** The partner compares the prices of other sellers. */
	isComparison: boolean;
}

/** The offers in one entry of the price list; undefined if its partner is unknown. */
function offersOf(
	{ partnerIndex, itinerary }: PriceEntry,
	partnerMap: FlightsViewResponse['partnerMap'],
	imageServer: string,
): PartnerOffers | undefined {
	const partner = partnerMap[partnerIndex];
	if (!partner) return undefined;
	const { name, logo } = partner;
	const sellers = itinerary.book_links?.filter((seller) => seller !== null) ?? [];

	if (name.toLowerCase() === 'skyscanner') {
		const options = sellers.map((offer) => option(name, offer, offer.agent?.image ?? ''));
		return { options, isOwn: false, isComparison: true };
	}
	const offer = option(name, sellers[0] ?? itinerary, logo ? fileOn(imageServer, logo) : '');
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
