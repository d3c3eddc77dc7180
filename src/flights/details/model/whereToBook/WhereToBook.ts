import type { OfferCurrency } from './FlightsViewResponse';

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
