import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { fieldsOf, flagOf, isMissing, listOf, textsOf } from '@/core/backend/sentValues';
import type { FlightBookDetails } from '@/flights/checkout/model/FlightBookDetails';
import { type BookDetailsReply, readBookDetails } from '@/flights/checkout/model/readBookDetails';
import type { FlightBookHandoff, FlightBookInfo, FlightBookParams } from '../model/booking';
import type { FlightsViewResponse, PriceEntry } from '../model/whereToBook';

interface BookingSession {
	tiny: string;
	info: FlightBookInfo;
}

interface Reply {
	tiny?: string;
	info?: { [Fact in keyof FlightBookInfo]?: FlightBookInfo[Fact] | null };
}

/** Starts a booking session. Hidden-city warnings appear even if the reply lacks their data. */
export async function requestBookingSession(
	params: FlightBookParams,
	signal?: AbortSignal,
): Promise<BookingSession> {
	const { tiny, info } = await Router.requestJSON<Reply>('FLIGHT_BOOK', params, signal);
	if (!tiny || !info) throw new Error('No booking session');
	return {
		tiny,
		info: {
			isHiddenCity: flagOf(info.isHiddenCity) ?? false,
			nonOriginCountries: textsOf(info.nonOriginCountries),
			cities: info.cities ?? {},
			to: info.to ?? '',
		},
	};
}

/** Requests the offers for a booking session. Partners are slow: this takes up to four minutes. */
export async function requestFlightsView(
	tiny: string,
	signal: AbortSignal,
): Promise<FlightsViewResponse> {
	const { bestPriceList, partnerMap, link } = await Router.requestJSON<FlightsViewResponse>(
		'FLIGHT_BOOK_FLIGHTS_VIEW',
		{ tiny },
		signal,
	);
	const offers = listOf(bestPriceList).filter(isOffer);
	if (!bestPriceList || !link || (offers.length > 0 && !partnerMap)) {
		throw new Error('No list of offers');
	}
	return { bestPriceList: offers, partnerMap: partnerMap ?? {}, link };
}

const isOffer = (entry: unknown): entry is PriceEntry => !isMissing(fieldsOf(entry).itinerary);

/** Requests the data for the app's own checkout. */
export async function requestBookDetails(
	tiny: string,
	signal: AbortSignal,
	rule?: { mustConfirm: true },
): Promise<FlightBookDetails> {
	const reply = await Router.requestJSON<BookDetailsReply>(
		'FLIGHT_BOOK_WITH_TARVOLIN_DETAILS',
		{ tiny },
		signal,
	);
	const details = readBookDetails(acceptReply(reply, rule));
	if (!details) throw new Error('No booking details');
	return details;
}

/** Requests the page where a partner sells the trip. */
export async function requestPartnerPage(params: FlightBookParams, signal?: AbortSignal) {
	const address = await Router.requestRedirect(
		'FLIGHT_BOOK',
		{ ...params, redirect: true },
		signal,
	);
	// Without a redirect the URL is that of the request itself, which means a refusal.
	if (!address || address === Router.getURL('FLIGHT_BOOK')) throw new Error('No partner page');
	return address;
}

/** Reports that a partner's site continues the booking. `price` is in `currency`. */
export function reportBeginCheckout(
	{ trip, tripReturn, searchRequest }: FlightBookHandoff,
	partnerName: string,
	price: number,
	currency_code: string,
) {
	AnalyticsHelper.addBeginFlightCheckoutEvent(
		{
			trip: tripReturn ?? trip,
			subtotal: price,
			total: price,
			currencyContext: { currency_code },
		},
		searchRequest,
		undefined,
		partnerName,
		true,
	);
}
