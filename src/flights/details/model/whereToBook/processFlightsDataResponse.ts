import type { FlightsViewResponse, PriceEntry } from './FlightsViewResponse';
import { offersOf } from './offersOf';
import type { WhereToBook } from './WhereToBook';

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
