/*
 * Turns a loosely filled booking reply into FlightBookDetails, so that the checkout can use
 * numbers, flags and lists without checking them again. The main function filters out unusable
 * terms and fares first, then picks one of two fare formats, and finally fills each gap in misc
 * with a default. The small readers below it each handle one nested part and share no state.
 * Conversions go through the sentValues helpers, whose undefined results trigger the defaults.
 */
import { readTravelers } from '@/booking/model/savedTravelers';
import {
	fieldsOf,
	flagOf,
	isMissing,
	listOf,
	numberOf,
	numbersIn,
	textOf,
	textsOf,
} from '@/core/backend/sentValues';
import { Config } from '@/core/config/Config';
import {
	type BookingFare,
	convertOldTerms,
	type FareFee,
	type FareTerm,
} from '@/core/passengers/FareClass';
import type { FlightSearchRequest, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { AirlineBookingInfo, ChargeData, FlightBookDetails } from './FlightBookDetails';

/** The reply as the backend sends it: any part may be missing, `null` or `false`. */
export type BookDetailsReply = {
	/**
	 * Partial reaches only one level deep, so the four omitted fields are declared again below
	 * with their own parts optional.
	 */
	misc?: Partial<
		Omit<FlightBookDetails['misc'], 'chargeData' | 'airline' | 'rewards' | 'searchRequest'>
	> & {
		searchRequest?: Partial<FlightSearchRequest> | null;
		rewards?: Partial<FlightBookDetails['misc']['rewards']> | null;
		chargeData?: Partial<ChargeData> | null;
		airline?: (Partial<AirlineBookingInfo> & { terms?: FareTerm[] | null }) | null;
		/** Extra price per passenger for economy instead of basic economy, and its fee. */
		upsellCost?: number | null;
		upsellFee?: FareFee | null;
	};
	itinerary?: { misc?: { fares?: BookingFare[] | null } | null } | null;
	extra?: FlightBookDetails['extra'];
	/**
	 * False and null are both treated as nothing cached and become undefined in the result.
	 */
	cachedParams?: FlightBookDetails['cachedParams'] | false;
	response?: FlightSearchResponse;
};

/**
 * Undefined if the reply has no details. Numbers may come as texts. Leaves out incomplete fares and
 * terms.
 */
export function readBookDetails({
	misc,
	itinerary,
	cachedParams,
	...reply
}: BookDetailsReply): FlightBookDetails | undefined {
	if (!misc) return undefined;
	// The upsell fields leave misc here, as they only serve to build fares in the old format. The
	// other named parts are read again below, and the rest is passed on through others.
	const { chargeData, airline, upsellCost, upsellFee, searchRequest, ...others } = misc;
	const fee = readFee(misc.fee);
	// Must run before either fare format is built, because withTerms calls includes on each term's
	// list of classes.
	const terms = listOf(airline?.terms).filter(isTerm);
	// The filter comes before the mapping: readFare expects an object with a class, and a null
	// entry would make it throw.
	const fares = listOf(itinerary?.misc?.fares).filter(isFare).map(readFare);
	// The fares that were sent are used only if at least one is usable and the switch is on.
	// Otherwise fares are derived from the terms and the fields of misc.
	const hasOwnFares = fares.length > 0 && Config.getBooleanValue('isBwtNewFareClassFormatEnabled');
	const oldFare = {
		fareClass: misc.fareClass,
		fee,
		upsellCost: numberOf(upsellCost),
		upsellFee: readFee(upsellFee),
	};
	// In the old format, protection is looked up in the sent fares by class: undefined if none of
	// them is usable, false if there are some but none matches. In misc, others is spread first so
	// that the converted values below replace the raw ones.
	return {
		extra: reply.extra,
		response: reply.response,
		cachedParams: cachedParams ? readCachedParams(cachedParams) : undefined,
		fares: hasOwnFares
			? fares.map((fare) => withTerms(fare, terms))
			: convertOldTerms(terms, oldFare).map((fare) => ({
					...fare,
					price_protection_available:
						fares.length > 0
							? isProtected(fares.find(({ fare_class }) => fare_class === fare.fare_class))
							: undefined,
				})),
		misc: {
			...others,
			chargeData: readChargeData(chargeData),
			fee,
			credits: numberOf(misc.credits) ?? 0,
			savings: numberOf(misc.savings) ?? 0,
			isHiddenCity: flagOf(misc.isHiddenCity) ?? false,
			hasNoPlaneChangeStop: flagOf(misc.hasNoPlaneChangeStop) ?? false,
			airline: readAirline(airline),
			rewards: {
				enabled: flagOf(misc.rewards?.enabled) ?? true,
				message: misc.rewards?.message ?? '',
			},
			ffEnabled: flagOf(misc.ffEnabled) ?? false,
			ffCodesToShow: isMissing(misc.ffCodesToShow) ? undefined : textsOf(misc.ffCodesToShow),
			ktnEnabled: flagOf(misc.ktnEnabled) ?? false,
			searchRequest: searchRequest ? readSearchRequest(searchRequest) : undefined,
		},
	};
}

function readChargeData(sent: unknown): ChargeData {
	// A missing currency means US dollars at a rate of 1.
	const { currency_code, rate } = fieldsOf(fieldsOf(sent).currency);
	// The quote falls back to the cost, so cost has to be destructured first. A reply with only a
	// cost of 100 gives a quote of 100, and one with neither gives 0 for both.
	const { cost = 0, quote = cost, ...passengers } = numbersIn(sent);
	// The passenger counts that were sent override the defaults above them, which assume one
	// adult. Cost, quote and currency come last so that nothing in the spread can replace them.
	return {
		numAdults: 1,
		numChildren: 0,
		numInfantsLap: 0,
		numInfantsSeat: 0,
		...passengers,
		cost,
		quote,
		currency: { currency_code: textOf(currency_code) ?? 'USD', rate: numberOf(rate) ?? 1 },
	};
}

/** Null without an amount. The booking sends the fee back, with fields that the app doesn't read. */
function readFee(fee?: FareFee | null): FareFee | null {
	const amount = numberOf(fee?.amount);
	// Compares with undefined because an amount of 0 is still a fee and must not become null.
	return amount === undefined ? null : { ...fee, amount };
}

const readAirline = (sent: unknown): AirlineBookingInfo => {
	const { name, refund, baggage_policy, support_email, support_number } = fieldsOf(sent);
	return {
		name: textOf(name) ?? '',
		refund: numberOf(refund),
		baggage_policy: textOf(baggage_policy),
		support_email: textOf(support_email),
		support_number: textOf(support_number),
	};
};

/**
 * Keeps the fields it doesn't know and replaces just those that must not be missing.
 */
const readSearchRequest = (sent: Partial<FlightSearchRequest>): FlightSearchRequest => ({
	...sent,
	src: sent.src ?? '',
	dst: sent.dst ?? '',
	counts: numbersIn(sent.counts),
});

/**
 * A term needs a text to show and a list of classes; a single class sent as a plain text is
 * rejected.
 */
const isTerm = (term: unknown): term is FareTerm => {
	const { message, fare_class } = fieldsOf(term);
	return typeof message === 'string' && message !== '' && Array.isArray(fare_class);
};

const isFare = (fare: unknown): fare is BookingFare => {
	const { fare_class, upsell_per_person } = fieldsOf(fare);
	const hasClass = typeof fare_class === 'string' && fare_class !== '';
	// An upsell of 0 is valid, as for the cheapest fare, so the check is for undefined and not for
	// a falsy value.
	return hasClass && numberOf(upsell_per_person) !== undefined;
};

const readFare = (fare: BookingFare): BookingFare => ({
	...fare,
	name: textOf(fare.name) ?? '',
	upsell_per_person: numberOf(fare.upsell_per_person) ?? 0,
	fee: readFee(fare.fee),
});

/**
 * Needs both the flag of the fare and the switch in the config. Accepts undefined, so a failed
 * lookup by class counts as unprotected.
 */
const isProtected = (fare?: BookingFare) =>
	(flagOf(fare?.price_protection_available) ?? false) &&
	Config.getBooleanValue('isRuvevIvedozEnabled');

/**
 * Every fare lists all terms, so fares can be compared line by line. A term for ["economy"] is
 * enabled on the economy fare and disabled on basic economy. Terms that came with the fare are
 * replaced.
 */
const withTerms = (fare: BookingFare, terms: FareTerm[]): BookingFare => ({
	...fare,
	price_protection_available: isProtected(fare),
	terms: terms.map(({ message, fare_class }) => ({
		message,
		enabled: fare_class.includes(fare.fare_class),
	})),
});

/**
 * Contact data and travellers are converted, while the cached payment data is handed on as it was
 * sent.
 */
const readCachedParams = ({
	traveler_information: travelers,
	payment_information,
}: NonNullable<FlightBookDetails['cachedParams']>) => ({
	traveler_information: travelers && {
		email: textOf(travelers.email),
		phone_number: textOf(travelers.phone_number),
		travellers: readTravelers(travelers.travellers),
	},
	payment_information,
});
