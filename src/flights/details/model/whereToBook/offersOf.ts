import type { BookLink, FlightsViewResponse, PriceEntry } from './FlightsViewResponse';
import type { PartnerLinkOption } from './WhereToBook';

interface PartnerOffers {
	options: PartnerLinkOption[];
	/** The app's own checkout sells the trip. */
	isOwn: boolean;
	/** The partner compares the prices of others. */
	isComparison: boolean;
}

/** What one entry of the price list offers; nothing when nobody knows its partner. */
export function offersOf(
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
